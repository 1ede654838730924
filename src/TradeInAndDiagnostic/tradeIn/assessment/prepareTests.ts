import { QB_HARDWARE_TESTS_API } from '@/config/environment';
import { initialize } from '../../hardwareTests';

/** Starts the SDK of the hardware tests, if this build has a key and it hasn't been started. */
export async function prepareTests(): Promise<void> {
  if (QB_HARDWARE_TESTS_API) await initialize(QB_HARDWARE_TESTS_API);
}
