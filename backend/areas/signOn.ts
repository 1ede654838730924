/*
 * Gives a user with an account a portal token, signed over user name and e-mail for five minutes.
 */
import { requireAccount } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';

const fiveMinutes = 300;

export const signOn: Resolvers = {
  Mutation: {
    createSamlAssertion(_, __, context) {
      const { email, userName } = requireAccount(context);
      return { samlAssertion: context.tokens.sign({ realm: 'portal', sub: userName, email }, fiveMinutes) };
    },
  },
};
