/*
 * Stores and reads back one paperless choice for each phone number, and answers two further calls
 * without storing anything. Both submitConsent and getMiseklEconsent turn the given number into a
 * map key through ownLine, so an install can neither read nor overwrite the choice of another
 * number. The map belongs to one makeConsents call, and installs whose numbers have the same
 * digits share an entry.
 */
import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import type { Install } from '../core/installs.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';

interface PaperlessChoice {
  date: string;
  level: string;
  mobileNumber: string;
  consented: string;
}

const digitsOf = (lineNumber: string) => lineNumber.replace(/\D/g, '');

/** An install speaks only for the number that it is registered with. One without a number has a choice of its own. */
function ownLine({ id, lineNumber }: Install, mobileNumber: string): string {
  // Only the digits count, so '555-0100' and '5550100' are the same line. With no digits on either
  // side the key is built from the install's id, and the word in front keeps it apart from a phone
  // number.
  const digits = digitsOf(mobileNumber);
  if (digits !== digitsOf(lineNumber ?? '')) throw refusal('forbidden', 'This phone number is not yours.');
  return digits || `install ${id}`;
}

export function makeConsents(): Resolvers {
  const choices = new Map<string, PaperlessChoice>();

  return {
    Query: {
      getMiseklEconsent(_, { input }: { input: { mobileNumber: string } }, context) {
        const choice = choices.get(ownLine(requireInstall(context), input.mobileNumber));
        if (!choice) throw refusal('miskel_econsent_not_found', 'miskel_econsent_not_found');
        return { consentDate: choice.date, consentLevel: choice.level, consented: choice.consented };
      },
    },
    Mutation: {
      consent(_, { input }, { installs }) {
        const install = installs.fromAccessToken(input.accessToken, 'appInstall');
        // One of the two is enough.
        if (!input.terms && !input.privacy)
          throw badInput('Neither the terms nor the privacy notice is accepted.');
        return { success: lineCaseOf(install.lineNumber) !== 'changesRefused' };
      },
      submitConsent(_, { input: { params } }: { input: { params: PaperlessChoice } }, context) {
        const install = requireInstall(context);
        const line = ownLine(install, params.mobileNumber);
        if (lineCaseOf(install.lineNumber) === 'changesRefused') return { success: false };
        // A later choice for the same line replaces the earlier one. A refused line has returned
        // by now, so its stored choice stays.
        choices.set(line, params);
        return { success: true };
      },
      toggleUserAnalytics(_, __, context) {
        const install = requireInstall(context);
        return { success: lineCaseOf(install.lineNumber) !== 'changesRefused' };
      },
    },
  };
}
