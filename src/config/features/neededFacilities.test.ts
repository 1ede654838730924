/*
 * Ties the device lock to the native module it needs, with a different missing module as the
 * control.
 */
import { phone } from '@/platform/phone/phone';
import type { FeatureSet } from './featureTypes';
import { parseFeatures } from './parseFeatures';

/**
 * Builds a new answer at each call, since `parseFeatures` would return the remembered record for
 * the same object.
 */
const hasLock = () => parseFeatures({ deviceLockV1: { id: '1' } } as FeatureSet).isDeviceLockFeatureEnabled;

test('a feature is absent in a build that lacks its own facility, not another one', () => {
  phone.reset('android');
  phone.availability.lack('RNAvast');
  expect(hasLock()).toBe(true);
  phone.availability.lack('QuenbyDiagnostics');
  expect(hasLock()).toBe(false);
});
