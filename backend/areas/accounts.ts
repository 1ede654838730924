/*
 * Signs users up and in, either with a password on an install that is already registered or
 * through accounts of the identity provider. Both ways use the same account store, and its lookups
 * take the brand as well as the e-mail address or number. `signedIn` ends the password way and
 * `register` the provider's. The customer queries and updates need neither: they rest on a signed
 * customer token that says whose sign-up it is.
 */
import { ownerOfToken, requireInstall, requireToken } from '../core/access.ts';
import type { Account } from '../core/accounts.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { readCustomerToken, signContactInfo } from '../core/customerTokens.ts';
import type { Install } from '../core/installs.ts';
import { refusal } from '../core/refusals.ts';
import { repeatable } from '../core/repeatable.ts';
import { emailCaseOf, lineCaseOf } from '../core/testValues.ts';
import { type Registration, register, shownAccount } from './installs.ts';

interface UserInfo {
  email: string;
  password: string;
}

interface OktaInfo extends UserInfo {
  lineNumber?: string | null;
  appBrandingKey: string;
}

function checkNewAccount({ email, password }: UserInfo): void {
  if (!/^\S+@\S+\.\S+$/.test(email)) throw refusal('invalid_email', 'This is not an e-mail address.');
  if (password.length < 8) throw refusal('invalid_password', 'The password is too short.');
}

/** Creates an account at the identity provider. */
function createAccount({ email, password, lineNumber, appBrandingKey }: OktaInfo, context: Context): Account {
  checkNewAccount({ email, password });
  const { accounts } = context;
  if (accounts.findByEmail(appBrandingKey, email))
    throw refusal('email_taken', 'This e-mail has an account.');
  // Without a number this check is skipped and the account is stored with null, so accounts that
  // have no number don't clash here.
  if (lineNumber && accounts.findByLine(appBrandingKey, lineNumber)) {
    throw refusal('phone_taken', 'This phone number has an account.');
  }
  return accounts.add(appBrandingKey, email, password, lineNumber || null);
}

/**
 * Ties the install to the account before the token is issued, so the account is already on the
 * install at that moment.
 */
function signedIn(install: Install, account: Account, context: Context) {
  install.account = account;
  return { user: shownAccount(account), userTokenResponse: context.installs.issue(install, 'user') };
}

/** The account behind an access token of the identity provider. */
const accountFromProvider = (context: Context) => ownerOfToken(context, requireToken(context, 'Okta'));

export const accounts: Resolvers = {
  Query: {
    checkForOktaAccount(_, { appBrandingKey, email, lineNumber }, context) {
      // The e-mail address wins when both are given, and the number isn't looked at. With neither,
      // the result is false.
      const account = email
        ? context.accounts.findByEmail(appBrandingKey, email)
        : lineNumber && context.accounts.findByLine(appBrandingKey, lineNumber);
      return { result: Boolean(account) };
    },
    // A minute's leeway: a sign-up that expires right after its code still shows whose it is.
    customerContactInfo: (_, { customerToken }, { tokens }) => ({
      contactInfo: signContactInfo(readCustomerToken(customerToken, tokens, 60), tokens),
    }),
  },
  Mutation: {
    registerUser: repeatable((_, { input: { userInfo } }: { input: { userInfo: UserInfo } }, context) => {
      const install = requireInstall(context);
      checkNewAccount(userInfo);
      if (context.accounts.findByEmail(install.brandingKey, userInfo.email)) {
        throw refusal('email_taken', 'An account already exists for that email');
      }
      const account = context.accounts.add(
        install.brandingKey,
        userInfo.email,
        userInfo.password,
        install.lineNumber,
      );
      return signedIn(install, account, context);
    }),
    signInToUser(_, { input: { userInfo } }: { input: { userInfo: UserInfo } }, context) {
      const install = requireInstall(context);
      if (emailCaseOf(userInfo.email) === 'locked') {
        throw refusal('too_many_failed_attempts', 'Account is locked due to excessive login attempts');
      }
      const account = context.accounts.findByEmail(install.brandingKey, userInfo.email);
      // For an unknown address the left side is undefined, which differs from any password. It so
      // gets the same message as a wrong password, and the lines below can rely on an account.
      if (account?.password !== userInfo.password) {
        throw refusal('invalid_password', 'Invalid username or password');
      }
      return signedIn(install, account, context);
    },
    registerForOkta: repeatable((_, { input }: { input: { oktaInfo: OktaInfo } }, context) => ({
      oktaId: createAccount(input.oktaInfo, context).id,
    })),
    registerForOktaAndSc: repeatable(
      (_, { input }: { input: Registration & { oktaInfo: OktaInfo } }, context) => {
        const account = createAccount(input.oktaInfo, context);
        // The branding key of `oktaInfo` replaces any that the input has, so that the install is
        // registered under the brand in which the account was made.
        const registration = { ...input, appBrandingKey: input.oktaInfo.appBrandingKey };
        const registered = register(registration, context, account);
        // When `register` returns nothing, that is passed on, rather than an object with only an
        // `oktaId`.
        return registered && { oktaId: account.id, ...registered };
      },
    ),
    registerOrSignInUsingOkta(_, { input }: { input: Registration }, context) {
      const account = accountFromProvider(context);
      // For the `nouser` test address the provider's token is still required, but the install is
      // registered as if there were no account.
      return register(input, context, emailCaseOf(account.email) === 'nouser' ? undefined : account);
    },
    updateCustomerInfo(_, { input: { input } }, { tokens, customers }) {
      const holder = readCustomerToken(input.customerToken, tokens);
      if (holder.email.toLowerCase() !== input.email.trim().toLowerCase()) {
        throw refusal('wrong_customer', 'This sign-up is for another e-mail address. Please start again.');
      }
      // 12345 and 12345-6789 pass, 123456789 without the hyphen doesn't.
      if (!/^\d{5}(-\d{4})?$/.test(input.address.zip.trim())) {
        throw refusal('invalid_address', 'Please check the ZIP code.');
      }
      if (lineCaseOf(input.lineNumber.lineNumber) === 'changesRefused') return { success: false };
      customers.saveAddress(input.email, input.address);
      return { success: true };
    },
    signout(_, __, context) {
      requireInstall(context).signedOut = true;
      return { success: true };
    },
  },
};
