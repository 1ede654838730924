import { nativeModule } from './phone/nativeModule';
import { remember } from './phone/remember';
import { standIn } from './phone/standIn';

const attributes = [
  'legacyApiKey',
  'legacyDeviceId',
  'legacyTenantId',
  'legacyLineNumber',
  'legacyEmail',
  'appInstallId',
  'lineNumber',
  'appBrandingKey',
  'appBrandingName',
  'featureSetId',
  'featureSetKey',
  'featureSetName',
  'accessToken',
  'refreshToken',
  'fcmToken',
  'apnsId',
  'analyticsId',
  'userId',
  'userEmail',
  'isUserVerified',
  'isUserWhitelisted',
] as const;

export type LegacyAttribute = (typeof attributes)[number];

/** What earlier apps of the product left on this phone; null where they left nothing. */
export type LegacyUpgradeValues = Record<LegacyAttribute, () => Promise<string | null>>;

/** A new phone has none; `phone.leaveBehind` plays an earlier app. */
export const leftBehind = remember<Partial<Record<LegacyAttribute, string>>>('earlierApps', () => ({}));

export const LegacyUpgradeInfo: LegacyUpgradeValues =
  nativeModule<LegacyUpgradeValues>('LegacyUpgradeInfo') ??
  (standIn(
    'LegacyUpgradeInfo',
    Object.fromEntries(attributes.map((name) => [name, () => leftBehind.get()[name] ?? null])),
  ) as LegacyUpgradeValues);
