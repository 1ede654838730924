/*
 * Joins two servers behind one entrance: the path "graphql" goes to the queries, and anything else
 * goes to the article pages. Only GraphQL requests are checked for an API key and a version.
 */
import type { Server } from '../core/context.ts';
import { graphqlServer } from '../core/graphqlServer.ts';
import { restServer } from '../core/restServer.ts';
import { contentApiKey } from './apiKey.ts';
import { makeFeedback } from './feedback.ts';
import { contentPage } from './pages/contentPage.ts';
import { queries } from './queries.ts';

const graphql = graphqlServer('backend/content', [{ Query: queries }, makeFeedback]);
const pages = restServer({ 'GET /pages/:name': contentPage });

/**
 * Gives errors the shape of a GraphQL answer, so clients can read a refusal like any other error.
 */
const refused = (status: number, message: string) => Response.json({ errors: [{ message }] }, { status });

export const content: Server = (context) => {
  // Branches off before the checks, so a browser can open a page without special headers.
  if (context.path !== 'graphql') return pages(context);
  const { headers } = context.request;
  // The key is checked before the version, so a request that lacks both gets 401. A missing header
  // reads as null and is refused like a wrong one.
  if (headers.get('x-api-key') !== contentApiKey) return refused(401, 'The API key is missing or unknown.');
  if (headers.get('x-version') !== '2') return refused(400, 'This server speaks version 2.');
  return graphql(context);
};
