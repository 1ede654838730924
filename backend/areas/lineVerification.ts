import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';
import { repeatable } from '../core/repeatable.ts';
import { codes, lineCaseOf } from '../core/testValues.ts';

/** The installs that were sent a code and haven't used it. */
const makeWaiting = () => new Set<string>();

/** Proves before a claim that the user holds the install's line. */
export const lineVerification: Resolvers = {
  Mutation: {
    sendVerificationCode(_, __, context) {
      const { id, lineNumber } = requireInstall(context);
      if (!lineNumber || lineCaseOf(lineNumber) === 'claimCodeUnsent') return { success: false };
      context.stateOf(makeWaiting).add(id);
      return { success: true };
    },
    checkVerificationCode: repeatable((_, { input: { code } }, context) => {
      const { id } = requireInstall(context);
      if (code === codes.locked) throw refusal('code_locked', 'Too many attempts. Please try again later.');
      return { success: code === codes.right && context.stateOf(makeWaiting).delete(id) };
    }),
  },
};
