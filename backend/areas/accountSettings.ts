/*
 * Answers what users ask about their own account: a link to invite others, the e-mail verification
 * code and the deletion. Each resolver first gets the install or account through the access
 * helpers. Then the line number, the e-mail address or the code picks the outcome, so a client can
 * bring about a failure on purpose. Some failures are thrown as refusals, while others come back
 * as `success: false` or a null user.
 */
import { requireAccount, requireInstall, requireInstallOrUser } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';
import { codes, emailCaseOf, lineCaseOf } from '../core/testValues.ts';
import { featuresOf } from './features.ts';
import { shownAccount } from './installs.ts';

/** What users do with their own account: share it, verify its address, delete it. */
export const accountSettings: Resolvers = {
  Query: {
    accountInvitationLink(_, __, context) {
      requireAccount(context);
      const install = requireInstallOrUser(context);
      const { accountSharingV1 } = featuresOf(install, context) as {
        accountSharingV1?: { config?: { canInviteOthers: boolean; remainingShares: number } };
      };
      const sharing = accountSharingV1?.config;
      // A feature without a config counts as no right to invite. With 1 share left the link is
      // still made, with 0 it is refused, and making it doesn't change the count here.
      if (!sharing?.canInviteOthers || sharing.remainingShares <= 0)
        throw refusal('unknown', 'This account can invite nobody.');
      if (lineCaseOf(install.lineNumber) === 'accountChangesRefused')
        throw refusal('unknown', 'The invitation could not be made.');
      return { linkMessage: `Join my home plan: ${context.page('articles/household')}` };
    },
  },
  Mutation: {
    deleteAccount(_, __, context) {
      const install = requireInstall(context);
      if (lineCaseOf(install.lineNumber) === 'accountChangesRefused') return { success: false };
      // The install is only marked, while its account leaves the store. An install without an
      // account is marked all the same.
      install.isDeleted = true;
      if (install.account) context.accounts.delete(install.account);
      return { success: true };
    },
    sendEmailVerificationCode(_, __, context) {
      const { email } = requireAccount(context);
      const isRefused = lineCaseOf(requireInstallOrUser(context).lineNumber) === 'accountChangesRefused';
      return { success: !isRefused && emailCaseOf(email) !== 'unsent' };
    },
    // The first code goes out with the sign-up, so none has to be asked for.
    checkEmailVerificationCode(_, { input: { code } }, context) {
      const account = requireAccount(context);
      if (code === codes.locked) throw refusal('email_verification_locked_message', 'Too many attempts.');
      if (code === codes.rejected) return { user: null };
      if (code !== codes.right)
        throw refusal('invalid_email_verification_code_message', 'This code is not right.');
      account.verified = true;
      return { user: shownAccount(account) };
    },
  },
};
