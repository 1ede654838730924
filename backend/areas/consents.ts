import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';

interface PaperlessChoice {
  date: string;
  level: string;
  mobileNumber: string;
  consented: string;
}

const digitsOf = (lineNumber: string) => lineNumber.replace(/\D/g, '');

export function makeConsents(): Resolvers {
  const choices = new Map<string, PaperlessChoice>();

  return {
    Query: {
      getMiseklEconsent(_, { input }: { input: { mobileNumber: string } }, context) {
        requireInstall(context);
        const choice = choices.get(digitsOf(input.mobileNumber));
        if (!choice) throw refusal('miskel_econsent_not_found', 'miskel_econsent_not_found');
        return { consentDate: choice.date, consentLevel: choice.level, consented: choice.consented };
      },
    },
    Mutation: {
      consent(_, { input }, { installs }) {
        const install = installs.fromAccessToken(input.accessToken, 'appInstall');
        if (!input.terms && !input.privacy)
          throw badInput('Neither the terms nor the privacy notice is accepted.');
        return { success: lineCaseOf(install.lineNumber) !== 'changesRefused' };
      },
      submitConsent(_, { input: { params } }: { input: { params: PaperlessChoice } }, context) {
        const install = requireInstall(context);
        if (lineCaseOf(install.lineNumber) === 'changesRefused') return { success: false };
        choices.set(digitsOf(params.mobileNumber), params);
        return { success: true };
      },
      toggleUserAnalytics(_, __, context) {
        const install = requireInstall(context);
        return { success: lineCaseOf(install.lineNumber) !== 'changesRefused' };
      },
    },
  };
}
