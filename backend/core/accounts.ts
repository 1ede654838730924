import { randomUUID } from 'node:crypto';
import { brandings, customers, accounts as seeded, seedPassword } from '../seed.ts';
import { lookUp } from './lookUp.ts';
import { endingOf } from './testValues.ts';

export interface Account {
  id: string;
  /** Prefix and e-mail address: the user name at the identity provider. */
  userName: string;
  email: string;
  lineNumber: string | null;
  /** Null for an account that is only known from a token of an earlier run. Its e-mail address is free again. */
  password: string | null;
  verified: boolean;
  whitelisted: boolean;
  isDeleted?: boolean;
  legacyIntercomIdentifier: string | null;
}

const userNamePrefix = (brandingKey: string) => {
  const prefix = lookUp(brandings, brandingKey)?.userNamePrefix;
  return prefix === undefined ? 'QB__' : (prefix ?? '');
};

export type Accounts = ReturnType<typeof makeAccounts>;

/** Every account by its user name: one e-mail address has an account of its own with each provider. */
export function makeAccounts() {
  const all = new Map<string, Account>();
  const keep = (account: Account) => {
    all.set(account.userName.toLowerCase(), account);
    return account;
  };
  for (const prefix of new Set(Object.keys(brandings).map(userNamePrefix))) {
    for (const { email, verified, whitelisted, legacyIntercomIdentifier = null } of seeded) {
      keep({
        id: `user-${email.split('@')[0]}`,
        userName: prefix + email,
        email,
        lineNumber: customers.find((customer) => customer.email === email)?.lineNumber ?? null,
        password: seedPassword,
        verified,
        whitelisted,
        legacyIntercomIdentifier,
      });
    }
  }
  function findByEmail(brandingKey: string, email: string) {
    const account = all.get((userNamePrefix(brandingKey) + email.trim()).toLowerCase());
    return account?.password ? account : undefined;
  }

  return {
    find(userName: string) {
      const account = all.get(userName.trim().toLowerCase());
      return account?.isDeleted ? undefined : account;
    },
    /** The account that a token names, which these servers may have forgotten since. */
    recall: (stored: Omit<Account, 'password'>) =>
      all.get(stored.userName.toLowerCase()) ?? keep({ ...stored, password: null }),
    delete: (account: Account) => void Object.assign(account, { isDeleted: true, password: null }),
    findByEmail,
    /** The accounts of one person, one with each provider. */
    allByEmail: (email: string) =>
      [...all.values()].filter((account) => account.email.toLowerCase() === email.trim().toLowerCase()),
    /** Only the seeded customers' numbers count, so that one phone can sign up again and again. */
    findByLine(brandingKey: string, lineNumber: string) {
      const owner = customers.find((customer) => endingOf(customer.lineNumber) === endingOf(lineNumber));
      return owner && findByEmail(brandingKey, owner.email);
    },
    add: (brandingKey: string, email: string, password: string, lineNumber: string | null = null) =>
      keep({
        id: randomUUID(),
        userName: userNamePrefix(brandingKey) + email,
        email,
        lineNumber,
        password,
        verified: false,
        whitelisted: false,
        legacyIntercomIdentifier: null,
      }),
  };
}
