import { nativeModule } from '../native/nativeModule';
import { answers } from '../native/unavailable';
import { attributes } from './attributes';

export type LegacyAttribute = (typeof attributes)[number];

/** What earlier apps of the product left on this phone; null where they left nothing. */
export type LegacyUpgradeValues = Record<LegacyAttribute, () => Promise<string | null>>;

export const LegacyUpgradeInfo: LegacyUpgradeValues =
  nativeModule<LegacyUpgradeValues>('LegacyUpgradeInfo') ??
  (Object.fromEntries(attributes.map((name) => [name, answers<string | null>(null)])) as LegacyUpgradeValues);
