/*
 * Posts GraphQL operations to the content server with a plain fetch, and uses Apollo only to type
 * and print the documents. Queries and mutations take one path: `send` puts the time limit around
 * `post`, which builds the request and reads the answer. Errors inside an answer are returned, not
 * thrown; the helpers at the end turn them into exceptions.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { addTypenameToDocument, print } from '@apollo/client/utilities';
import { withoutGaps } from '@/services/helpers/withoutGaps';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';

interface Settings {
  uri: string;
  apiKey: string;
  xVersion: number;
  fetcher: (uri: string, options: RequestInit) => Promise<Response>;
}

interface Call<Variables> {
  /**
   * `NoInfer` leaves the document as the only source of this type, so the variables are checked
   * against it.
   */
  variables: NoInfer<Variables>;
  context: { headers: Record<string, string> };
}

export interface Result<Data> {
  data?: Data | null;
  errors?: readonly { message: string }[] | null;
}

/** Some phones never give up on a dead connection, and the screen would wait for ever. */
const TIME_LIMIT = 30_000;

/** Hands back data and errors as they came, since the gateways weigh them differently. It remembers nothing. */
export class ContentClient {
  constructor(private readonly settings: Settings) {}

  query<Data, Variables>({
    query,
    ...call
  }: Call<Variables> & { query: TypedDocumentNode<Data, Variables> }) {
    return this.send(query, call);
  }

  mutate<Data, Variables>({
    mutation,
    ...call
  }: Call<Variables> & { mutation: TypedDocumentNode<Data, Variables> }) {
    return this.send(mutation, call);
  }

  private async send<Data, Variables>(document: TypedDocumentNode<Data, Variables>, call: Call<Variables>) {
    const result = await withTimeLimit(this.post(document, call), TIME_LIMIT);
    // An undefined result means that the time ran out. Throwing makes silence reach callers as a
    // rejection, like other failures.
    if (result === undefined) throw new Error('The content server is silent');
    return result;
  }

  private async post<Data, Variables>(
    document: TypedDocumentNode<Data, Variables>,
    { variables, context }: Call<Variables>,
  ): Promise<Result<Data>> {
    const { uri, apiKey, xVersion, fetcher } = this.settings;
    // A document can hold fragments beside its operation, and only the operation's name belongs in
    // the request.
    const operation = document.definitions.find((each) => each.kind === 'OperationDefinition');
    // The call's own headers are spread last, so they win over a default of the same name.
    const response = await fetcher(uri, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'X-Api-Key': apiKey,
        'X-Version': String(xVersion),
        ...context.headers,
      },
      body: JSON.stringify({
        operationName: operation?.name?.value,
        query: print(addTypenameToDocument(document)),
        variables,
      }),
    });
    // A status such as 401 is thrown before the body is read, while a 200 whose body lists errors
    // goes back to the caller.
    if (!response.ok) throw new Error(`The content server answered with status ${response.status}`);
    return withoutGaps(await response.json());
  }
}

/**
 * Errors "One" and "Two" give "One,Two". An empty list gives an empty message; only absent or null
 * errors give the fallback.
 */
export const failureOf = ({ errors }: Result<unknown>): Error =>
  new Error(errors ? errors.map(({ message }) => message).join(',') : 'An unknown error occurred');

/** A field that has come counts, whatever errors came with it. */
export function requireField<Data, Field extends keyof Data>(result: Result<Data>, field: Field) {
  const value = result.data?.[field];
  // Catches null and undefined alike, but lets 0, false and an empty list through.
  if (value == null) throw failureOf(result);
  return value as NonNullable<Data[Field]>;
}
