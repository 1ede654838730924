import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing } from '../native/unavailable';

/** Values that the product's team changes without a release. */
export interface RemoteConfig {
  /** Forgets the defaults and what was fetched. */
  reset(): Promise<void>;
  setConfigSettings(settings: { minimumFetchIntervalMillis: number }): Promise<void>;
  setDefaults(defaults: Record<string, number>): Promise<void>;
  /** True when fresh values are now in force. */
  fetchAndActivate(): Promise<boolean>;
  /** The value in force, else the key's default, else 0. */
  getNumber(key: string): Promise<number>;
}

function defaultsOnly(): RemoteConfig {
  let values: Record<string, number> = {};
  const setDefaults = async (defaults: typeof values) => {
    values = defaults;
  };
  return {
    reset: () => setDefaults({}),
    setConfigSettings: doesNothing,
    setDefaults,
    fetchAndActivate: answers(false),
    getNumber: async (key) => values[key] ?? 0,
  };
}

export const remoteConfig: RemoteConfig = nativeModule<RemoteConfig>('RNRemoteConfig') ?? defaultsOnly();
