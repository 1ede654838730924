/*
 * Holds the state of the simulated phone, from its model to its network and battery. The starting
 * values are common ones joined with those of the model that fits the operating system; other code
 * reads them with `facts.get` and alters them with `facts.change`.
 */
import { operatingSystem } from '../operatingSystem';
import { Whitelabel } from '../whitelabel';
import { remember } from './remember';

export interface Facts {
  appVersion: string;
  buildNumber: string;
  systemVersion: string;
  /** Android's API level; 0 on an iPhone. */
  apiLevel: number;
  maker: string;
  brand: string;
  model: string;
  /** The maker's identifier of the model. */
  modelId: string;
  deviceName: string;
  uniqueId: string;
  isTablet: boolean;
  isEmulator: boolean;
  /**
   * Null when no SIM card is in the phone.
   */
  sim: { carrier: string; phoneNumber: string } | null;
  network: 'wifi' | 'cellular' | 'none';
  /**
   * `level` is a fraction: 0.82 means 82 percent.
   */
  battery: { level: number; isCharging: boolean };
  storage: { totalBytes: number; freeBytes: number };
  isScreenReaderOn: boolean;
  /** The app may lock the phone (Android). */
  isDeviceAdmin: boolean;
}

/** Celvani takes only Spanish numbers. */
export const ownNumber = Whitelabel.whitelabel === 'celvani' ? '+34612550143' : '+12025550143';

/**
 * The keys must be the values of `operatingSystem`, which picks the entry.
 */
const models = {
  android: {
    systemVersion: '16',
    apiLevel: 36,
    maker: 'Orbelin',
    brand: 'orbelin',
    model: 'Orbelin Nova 9',
    modelId: 'nova9',
    deviceName: 'My Nova',
  },
  ios: {
    systemVersion: '19.2',
    apiLevel: 0,
    maker: 'Apple',
    brand: 'Apple',
    model: 'iPhone 17',
    modelId: 'iPhone18,3',
    deviceName: 'iPhone',
  },
};

/**
 * Four blocks of eight hex digits make 32 characters. Padding keeps the length when a fraction is
 * short: 0.5 is '0.8' in hex and becomes '80000000'.
 */
export const randomId = (): string =>
  Array.from({ length: 4 }, () => Math.random().toString(16).slice(2, 10).padEnd(8, '0')).join('');

export const facts = remember<Facts>('facts', () => ({
  appVersion: '6.0.0',
  buildNumber: '60000',
  ...models[operatingSystem],
  uniqueId: randomId(),
  isTablet: false,
  isEmulator: false,
  sim: { carrier: 'Nortelia', phoneNumber: ownNumber },
  network: 'wifi',
  battery: { level: 0.82, isCharging: false },
  storage: { totalBytes: 128e9, freeBytes: 46e9 },
  isScreenReaderOn: false,
  isDeviceAdmin: false,
}));
