import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import type { Install } from '../core/installs.ts';
import { type LineCase, lineCaseOf } from '../core/testValues.ts';
import type { FeatureNodes } from '../featureSets.ts';
import { brandings } from '../seed.ts';

/** The key tells the support SDK and the availability service which desk serves the install. */
const supportKeys: Partial<Record<LineCase, string>> = {
  supportClosed: 'local-support-closed',
  supportSilent: 'local-support-silent',
  supportByTheClock: 'local-support-office',
  supportRefused: 'revoked',
};

/** Customer care goes by the name of the install's partner. */
function withCarrierName(nodes: FeatureNodes, { brandingKey }: Install): FeatureNodes {
  if (!nodes.carrierSupportV1) return nodes;
  const config = { ...nodes.carrierSupportV1.config, carrierName: brandings[brandingKey]?.name };
  return { ...nodes, carrierSupportV1: { config } };
}

/** The support features of this install, with what a test value of its phone number changes. */
export function withSupportCase(ofPartner: FeatureNodes, install: Install): FeatureNodes {
  const nodes = withCarrierName(ofPartner, install);
  const lineCase = lineCaseOf(install.lineNumber);
  if (lineCase === 'everySupportOption') {
    const policySupportV1 = { config: { phoneNumber: '+1 202 555 0172' } };
    return { ...nodes, claimsViaSupportV1: {}, policySupportV1 };
  }
  const quenbySupportApiKey = lineCase && supportKeys[lineCase];
  if (!quenbySupportApiKey || !nodes.techSupportV1) return nodes;
  return { ...nodes, techSupportV1: { config: { ...nodes.techSupportV1.config, quenbySupportApiKey } } };
}

/** When each install agreed to which terms. */
const makeElectiveConsents = () => new Map<string, Record<string, string>>();

export const support: Resolvers = {
  Mutation: {
    recordElectiveConsent(_, { input }, context) {
      const { id, lineNumber } = requireInstall(context);
      if (lineCaseOf(lineNumber) === 'changesRefused') return { success: false };
      const consents = context.stateOf(makeElectiveConsents);
      consents.set(id, { ...consents.get(id), [input.consentType]: input.consent.timestamp });
      return { success: true };
    },
  },
};
