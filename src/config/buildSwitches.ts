import { trialSwitches } from '@/platform/trialSwitches';

/** The device-metrics SDK talks to its own server instead of the older metrics service. */
export const isIOSSDKServerEnabled: boolean = true;

/** Coverage selection: its partner carrier, its cards and its server queries. */
export const isSundrelEnabled: boolean =
  process.env.EXPO_PUBLIC_SUNDREL_ENABLED === 'true' || trialSwitches.includes('sundrel');

export const isDeviceIdFeatureEnabled: boolean = false;

/** The camera beside the device search of the home inventory. */
export const isVisionSearchEnabled: boolean = false;

// Reserved: nothing reads these three.
/** @offered */
export const isJandoriEnabled: boolean = false;
/** @offered */
export const isVqjEnabled: boolean = false;
/** @offered */
export const USE_UPDATED_MFA: boolean = false;
