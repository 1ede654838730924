import { type Accounts, makeAccounts } from './accounts.ts';
import { type Customers, makeCustomers } from './customers.ts';
import { type Installs, makeInstalls } from './installs.ts';
import { makeTokens, type Tokens } from './tokens.ts';

/** What all areas share. Whatever only one area needs stands in that area. */
export interface Records {
  tokens: Tokens;
  accounts: Accounts;
  customers: Customers;
  installs: Installs;
  /** The state of one area, made when first asked for: whoever hands in the same function gets the same state. */
  stateOf: <State>(make: (records: Records) => State) => State;
}

export function makeRecords(tokenKey: string): Records {
  const tokens = makeTokens(tokenKey);
  const accounts = makeAccounts();
  const states = new Map<unknown, unknown>();
  const records: Records = {
    tokens,
    accounts,
    customers: makeCustomers(),
    installs: makeInstalls(tokens, accounts),
    stateOf<State>(make: (records: Records) => State) {
      if (!states.has(make)) states.set(make, make(records));
      return states.get(make) as State;
    },
  };
  return records;
}

/** One request, to whichever server. */
export interface Context extends Records {
  request: Request;
  /** What follows the server's own segment in the address: "claims/file" for `/pages/claims/file`. */
  path: string;
  /** The whole address, as the app wrote it. */
  address: URL;
  /** Where the app's addresses of these servers begin; it ends with a slash. */
  base: URL;
  authorization: string | null;
  /** The name of the GraphQL operation; elsewhere the method and the path. */
  operation: string;
  /** The full address of an embedded page, as the app can reach it. */
  page: (path: string) => string;
}

/** Answers the requests below one first path segment. Null: there is no such address. */
export type Server = (context: Context) => Response | null | Promise<Response | null>;

/** Resolvers by type and field. Each area brings its own. */
// biome-ignore lint/suspicious/noExplicitAny: the arguments of a resolver are the schema's, field by field.
export type Resolvers = Record<string, Record<string, (parent: any, args: any, context: Context) => unknown>>;
