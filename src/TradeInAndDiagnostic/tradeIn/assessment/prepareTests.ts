import { QB_HARDWARE_TESTS_API } from '@/config/environment';
import { startSdk } from '../../hardwareTests';

/** Starts the SDK of the hardware tests, if this build has a key; false when the user has left meanwhile. */
export const prepareTests = async (): Promise<boolean> => !QB_HARDWARE_TESTS_API || startSdk();
