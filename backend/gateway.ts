import { readdirSync, readFileSync } from 'node:fs';
import { GraphQLError } from 'graphql';
import { createSchema, createYoga, type Plugin } from 'graphql-yoga';
import { accounts } from './areas/accounts.ts';
import { addresses } from './areas/addresses.ts';
import { makeCodes } from './areas/codes.ts';
import { makeConsents } from './areas/consents.ts';
import { features } from './areas/features.ts';
import { installs } from './areas/installs.ts';
import { protection } from './areas/protection.ts';
import { signOn } from './areas/signOn.ts';
import { store } from './areas/store.ts';
import { updates } from './areas/updates.ts';
import type { Context, Resolvers } from './core/context.ts';
import { scalars } from './core/scalars.ts';

const schemaFolder = 'backend/schema';
const typeDefs = readdirSync(schemaFolder).map((file) => readFileSync(`${schemaFolder}/${file}`, 'utf8'));

/** What the GraphQL library refuses by itself gets a code that the app knows, too. */
const errorCodes: Plugin = {
  onResultProcess({ result }) {
    for (const { errors } of [result].flat() as { errors?: readonly GraphQLError[] }[]) {
      for (const { extensions } of errors ?? []) {
        if (!/^[a-z_]+$/.test(String(extensions.code ?? ''))) extensions.code = 'unknown';
      }
    }
  },
};

/** A fault of ours: the log gets its stack, never the request. */
function maskError(error: unknown): Error {
  const cause = error instanceof GraphQLError ? error.originalError : error;
  if (error instanceof GraphQLError && (!cause || cause instanceof GraphQLError)) return error;
  console.error((cause as Error | undefined)?.stack ?? 'The gateway failed without an error.');
  return new GraphQLError('Something went wrong on our side.', { extensions: { code: 'unknown' } });
}

/** The main GraphQL gateway. `ownResolvers` are those of areas that also serve pages. */
export function makeGateway(ownResolvers: Resolvers[]) {
  const resolvers = [
    accounts,
    addresses,
    features,
    installs,
    protection,
    signOn,
    store,
    updates,
    makeCodes(),
    makeConsents(),
    ...ownResolvers,
  ];
  return createYoga<Omit<Context, 'operation'>>({
    schema: createSchema<Context>({ typeDefs, resolvers: [scalars, ...resolvers] }),
    context: ({ params }) => ({ operation: params.operationName ?? params.query ?? '' }),
    plugins: [errorCodes],
    maskedErrors: { maskError },
    logging: false,
    // The listener sets the limit, for all servers.
    maxRequestBodySize: false,
    cors: false,
    graphiql: false,
    landingPage: false,
  });
}
