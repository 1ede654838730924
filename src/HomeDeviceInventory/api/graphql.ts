import type { DocumentNode } from '@apollo/client';
import { parsedWhenUsed } from '@/services/graphql/parsedWhenUsed';
import type { Documents } from './generated';

/** A document for the inventory server, typed by its own text. Fragments that the text uses are named after it. */
export function graphql<Source extends keyof Documents>(
  source: Source,
  ...fragments: DocumentNode[]
): Documents[Source] {
  return parsedWhenUsed(source, fragments) as unknown as Documents[Source];
}
