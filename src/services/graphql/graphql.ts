import type { DocumentNode } from '@apollo/client';
import type { Documents } from '@/config/gatewayTypes';
import { parsedWhenUsed } from './parsedWhenUsed';

/**
 * A GraphQL document of the app, typed by its own text: the code generator checks the text against the
 * gateway's schema and writes its types into `Documents`. Fragments that the text uses are named after it.
 */
export function graphql<Source extends keyof Documents>(
  source: Source,
  ...fragments: DocumentNode[]
): Documents[Source] {
  return parsedWhenUsed(source, fragments) as unknown as Documents[Source];
}
