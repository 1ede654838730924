/*
 * Runs a list query through the content client and turns the answer into items. The preferred
 * languages are read once per call, then go both into the request and into the items, so that a
 * later request for related items asks in the same languages.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { type ContentClient, failureOf } from '../client/ContentClient';
import { getPreferredLanguages, languageContext } from '../client/preferredLanguages';
import type { Device } from '../items/ContentItem';
import { itemsOf, type ServerEntry } from '../items/itemsOf';

export abstract class Gateway {
  constructor(protected readonly client: ContentClient) {}

  /** Asks for a list of items. Fields of the input that are undefined aren't sent. */
  protected async items<Data, Input extends { device: Device }>(
    query: TypedDocumentNode<Data, { input: Input }>,
    input: NoInfer<Input>,
    entriesOf: (data: Data) => readonly ServerEntry[] | null | undefined,
  ) {
    const { client } = this;
    const preferredLanguages = getPreferredLanguages();
    const result = await client.query({
      query,
      variables: { input },
      context: languageContext(preferredLanguages),
    });
    const entries = result.data && entriesOf(result.data);
    // An empty list is truthy, so it passes and gives no items. Only a null or missing list fails,
    // and errors that came with a list don't stop it.
    if (!entries) throw failureOf(result);
    return itemsOf(entries, { client, device: input.device, preferredLanguages });
  }
}
