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
}

export function makeRecords(tokenKey: string): Records {
  const tokens = makeTokens(tokenKey);
  const accounts = makeAccounts();
  return { tokens, accounts, customers: makeCustomers(), installs: makeInstalls(tokens, accounts) };
}

/** One request to the gateway. */
export interface Context extends Records {
  authorization: string | null;
  operation: string;
  /** The full address of an embedded page, as the app can reach it. */
  page: (path: string) => string;
}

/** Resolvers by type and field. Each area brings its own. */
// biome-ignore lint/suspicious/noExplicitAny: the arguments of a resolver are the schema's, field by field.
export type Resolvers = Record<string, Record<string, (parent: any, args: any, context: Context) => unknown>>;
