import { type DocumentNode, gql } from '@apollo/client';
import type { Documents } from '../generated';

/** A document for the content server, checked against its schema and typed by its own text. */
export const graphql = <Source extends keyof Documents>(source: Source, ...fragments: DocumentNode[]) =>
  gql([source, ...fragments.map(() => '')], ...fragments) as unknown as Documents[Source];
