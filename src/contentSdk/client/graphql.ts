import type { DocumentNode } from '@apollo/client';
import { parsedWhenUsed } from '@/services/graphql/parsedWhenUsed';
import type { Documents } from '../generated';

/** A document for the content server, checked against its schema and typed by its own text. */
export const graphql = <Source extends keyof Documents>(source: Source, ...fragments: DocumentNode[]) =>
  parsedWhenUsed(source, fragments) as unknown as Documents[Source];
