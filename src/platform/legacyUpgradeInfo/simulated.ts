/*
 * Answers each legacy attribute from one remembered record, which `controls.leaveBehind` changes.
 */
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { LegacyAttribute, LegacyUpgradeValues } from '.';
import { attributes } from './attributes';

/** A new phone has none; `phone.leaveBehind` plays an earlier app. */
const leftBehind = remember<Partial<Record<LegacyAttribute, string>>>('earlierApps', () => ({}));

/**
 * The lookup happens at each call, not at load. `??` turns only a missing value into null; an
 * empty text stays.
 */
export const LegacyUpgradeInfo: LegacyUpgradeValues = standIn(
  'LegacyUpgradeInfo',
  Object.fromEntries(attributes.map((name) => [name, () => leftBehind.get()[name] ?? null])),
) as LegacyUpgradeValues;

export const controls = {
  leaveBehind: leftBehind.change,
};
