/*
 * Registers phones as installs and hands out the tokens that they go on with. The checks in
 * register, on the branding and on the phone number's test value, come before anything is created;
 * then it links the install to its phone and builds the answer through shown and shownAccount.
 * Both creating mutations call it without an account, while a caller that passes one gets the user
 * and a user token as well. The latest install is kept by hardware uid, so that chosen services
 * can move on to the next one.
 */
import { randomInt } from 'node:crypto';
import { requireInstall } from '../core/access.ts';
import type { Account } from '../core/accounts.ts';
import type { Context, Resolvers } from '../core/context.ts';
import type { Install } from '../core/installs.ts';
import { lookUp } from '../core/lookUp.ts';
import { familiarName } from '../core/phoneModels.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';
import { featureSets } from '../featureSets.ts';
import { apiKeyOfDevice } from '../metrics/deviceKeys.ts';
import { brandings } from '../seed.ts';
import { takeServicesAlong } from './bundles.ts';

export interface Registration {
  hardwareInfo: { uid: string; lineNumber?: string | null; brand?: string | null; model?: string | null };
  appBrandingKey?: string | null;
  legacyIosAttributes?: object | null;
  legacyAndroidAttributes?: object | null;
}

function legacyDevice(context: Context) {
  // The upper bound is exclusive, so ids run from 1 to 999,999,999. The key is made from the very
  // id that is returned with it, so the two belong together.
  const legacyDeviceId = String(randomInt(1, 1_000_000_000));
  return { legacyApiKey: apiKeyOfDevice(context, legacyDeviceId), legacyDeviceId };
}

/** What people call a phone: its maker, which some models name themselves, and its model. */
function modelNameOf({ brand, model }: Registration['hardwareInfo']): string | null {
  if (!model) return null;
  const name = familiarName(model);
  // Case is ignored: brand 'acme' with the name 'Acme One' gives 'Acme One', with the name 'One'
  // it gives 'acme One'.
  return !brand || name.toLowerCase().startsWith(brand.toLowerCase()) ? name : `${brand} ${name}`;
}

/** An install as the schema shows it. */
const shown = (install: Install) => {
  // A branding that isn't found leaves the names undefined and the feature key empty, but doesn't
  // fail.
  const branding = brandings[install.brandingKey];
  const features = branding?.features ?? '';
  return {
    id: install.id,
    appBranding: { key: install.brandingKey, name: branding?.name },
    consumerDevice: {
      lineNumber: install.lineNumber,
      buildType: install.modelName && { friendlyModelName: install.modelName },
    },
    featureSet: { id: `set-${features}`, key: features, name: featureSets[features]?.name },
    user: install.account && shownAccount(install.account),
  };
};

export const shownAccount = ({ id, email, legacyIntercomIdentifier, verified, whitelisted }: Account) => ({
  id,
  email,
  legacyIntercomIdentifier,
  emailVerified: verified,
  whitelisted,
});

/** The latest install of each phone. */
const makePhones = () => new Map<string, Install>();

/** Creates an install, with the user who signs in at the same time, if any. */
export function register(input: Registration, context: Context, account?: Account) {
  const { hardwareInfo } = input;
  const brandingKey = input.appBrandingKey ?? 'other';
  // Checked before the key is stored on the install, since names and features are looked up by it
  // later.
  if (!lookUp(brandings, brandingKey)) throw badInput('There is no such branding.');
  // An empty string falls through just as null does, to the account's number and then to none.
  const lineNumber = hardwareInfo.lineNumber || account?.lineNumber || null;
  const lineCase = lineCaseOf(lineNumber);
  if (lineCase === 'ineligible') {
    throw refusal('ineligible_for_trade_in', 'This phone number is not eligible for a trade-in.');
  }
  if (lineCase === 'registrationFails') throw refusal('unknown', 'The registration is out of order.');
  // Returns before an install exists, so the caller gets null and the phone keeps its earlier
  // install.
  if (lineCase === 'registrationEmpty') return null;

  const install = context.installs.register(
    { brandingKey, lineNumber, modelName: modelNameOf(hardwareInfo) },
    account,
  );
  const phones = context.stateOf(makePhones);
  // Must be read before the new install is set, or the install would be its own predecessor.
  const earlier = phones.get(hardwareInfo.uid);
  if (account && earlier && !earlier.signedOut) takeServicesAlong(earlier, install, context);
  // Happens without an account too, so an install made before the sign-in is the earlier one when
  // the user registers with an account.
  phones.set(hardwareInfo.uid, install);
  // An empty object counts as given, as objects are truthy.
  const hasLegacyAttributes = input.legacyIosAttributes || input.legacyAndroidAttributes;
  return {
    appInstall: shown(install),
    appTokenResponse: context.installs.issue(install, 'appInstall'),
    legacyDeviceAttributes: hasLegacyAttributes ? legacyDevice(context) : null,
    ...(account && {
      user: shownAccount(account),
      userTokenResponse: context.installs.issue(install, 'user'),
    }),
  };
}

export const installs: Resolvers = {
  Query: {
    appInstall: (_, __, context) => shown(requireInstall(context)),
  },
  Mutation: {
    createAppInstall: (_, { input }, context) => register(input, context),
    createQb2Upgrade: (_, { input }, context) => register(input, context),
    createLegacyDevice(_, __, context) {
      requireInstall(context);
      return { legacyDeviceAttributes: legacyDevice(context) };
    },
    updatePushToken: (_, __, context) => ({
      success: lineCaseOf(requireInstall(context).lineNumber) !== 'changesRefused',
    }),
    refreshToken: (_, { input }: { input: { refreshToken: string } }, context) => ({
      tokenResponse: context.installs.refresh(input.refreshToken),
    }),
  },
};
