/*
 * Sends GraphQL documents to the inventory server that the user's data names. The document is
 * printed back to text and posted with its operation name and variables, and the `data` part of
 * the answer is returned.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { getMainDefinition, print } from '@apollo/client/utilities';
import type { InventoryUserData } from '../records';
import { fetchData, sendAsUser } from './send';

interface Body<Data> {
  data?: Data | null;
  errors?: { message: string }[];
}

/** Shares nothing with the gateway's client, keeps nothing and tries nothing twice. */
export const GraphqlClient = ({ deviceInventoryBaseUrl }: InventoryUserData) => ({
  /** An answer with errors fails with the server's messages. */
  async request<Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables: Variables) {
    const operationName = getMainDefinition(document).name?.value;
    const answer = await sendAsUser(`${deviceInventoryBaseUrl}/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ operationName, query: print(document), variables }),
    });
    // Looked at before the status, so a failed answer that explains itself throws the server's
    // messages instead of just a status number.
    const errors = (answer.body as Body<Data> | undefined)?.errors;
    if (errors?.length) throw new Error(errors.map(({ message }) => message).join('\n'));
    return (fetchData(answer) as Body<Data> | null)?.data;
  },
});
