import type { FeatureSet, Features } from '@/config/features/featureTypes';

let changes: Partial<Features> | undefined;
let changed = new WeakMap<Features, Features>();

/** What a test wants different from the feature set that the gateway sends. Asking for it stays as it is. */
export function changeFeatures(next: Partial<Features> | undefined): void {
  changes = next;
  changed = new WeakMap();
}

function mockWithChanges(features: Features): Features {
  if (!changes) return features;
  const result = changed.get(features) ?? { ...features, ...changes };
  changed.set(features, result);
  return result;
}

jest.mock('@/config/features/parseFeatures', () => {
  const real = jest.requireActual('@/config/features/parseFeatures');
  return { ...real, parseFeatures: (set: FeatureSet) => mockWithChanges(real.parseFeatures(set)) };
});
