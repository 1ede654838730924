/*
 * Sets a new password in three steps that share one set of started e-mail addresses: start adds an
 * address, check looks at a code without using it up, and reset changes the password and removes
 * the address. The steps work together only on the same PasswordReset, which the resolvers get
 * from stateOf. Outcomes follow from fixed test codes and test addresses.
 */
import type { Records, Resolvers } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';
import { repeatable } from '../core/repeatable.ts';
import { codes, emailCaseOf } from '../core/testValues.ts';

const locked = () =>
  refusal('too_many_failed_attempts', 'Password reset functionality is locked due to excessive attempts');
const wrongCode = () => refusal('code_invalid', 'Invalid email and code combination');

export interface PasswordReset {
  start: (email: string) => boolean;
  check: (email: string, code: string) => boolean;
  reset: (email: string, code: string, newPassword: string) => boolean;
}

/** New passwords by an e-mailed code. A new password holds for all of the person's accounts. */
export function makePasswordReset({ accounts }: Records): PasswordReset {
  const started = new Set<string>();
  // The set is reached only through this key, so capitals and surrounding spaces may differ
  // between the steps.
  const keyOf = (email: string) => email.trim().toLowerCase();

  function start(email: string): boolean {
    const emailCase = emailCaseOf(email);
    if (emailCase === 'locked') throw locked();
    if (emailCase === 'unsent') return false;
    // Added whether or not an account has this address; that comes out in reset, which then
    // returns false.
    started.add(keyOf(email));
    return true;
  }

  function check(email: string, code: string): boolean {
    if (code === codes.expired) throw refusal('code_expired', 'Password reset code has expired');
    if (code === codes.locked) throw locked();
    if (code === codes.rejected) return false;
    // The code withExpiredToken passes here and fails in reset, so a client can meet an expiry
    // between the two steps.
    const isRight = code === codes.right || code === codes.withExpiredToken;
    if (!isRight || !started.has(keyOf(email))) throw wrongCode();
    return true;
  }

  function reset(email: string, code: string, newPassword: string): boolean {
    if (code === codes.withExpiredToken) throw refusal('code_expired', 'Code has expired');
    // Tests the code again and doesn't ask whether check was called; only start must have come
    // before.
    if (code !== codes.right || !started.has(keyOf(email))) throw wrongCode();
    const owned = accounts.allByEmail(email);
    if (owned.length === 0) return false;
    for (const account of owned) account.password = newPassword;
    // Removed only once the password is set, so each start allows one reset. Where no account was
    // found, the address stays started.
    started.delete(keyOf(email));
    return true;
  }

  return { start, check, reset };
}

export const passwordReset: Resolvers = {
  Mutation: {
    startPasswordReset: (_, { input }, { stateOf }) => ({
      success: stateOf(makePasswordReset).start(input.email),
    }),
    checkPasswordResetCode: (_, { input }, { stateOf }) => ({
      success: stateOf(makePasswordReset).check(input.email, input.code),
    }),
    resetPassword: repeatable((_, { input }, { stateOf }) => ({
      success: stateOf(makePasswordReset).reset(input.email, input.code, input.newPassword),
    })),
  },
};
