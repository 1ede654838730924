import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '../storage/storedValues';

/** Remembers that the user has just created an account, for the welcome of the backup. */
export const setRegistrationMode = (mode: string): Promise<void> =>
  storeValue(storageKeys.registrationMode, mode);

export const isNewUser = async (): Promise<boolean> =>
  (await getValue(storageKeys.registrationMode)) === 'register';

export const clearRegistrationMode = (): Promise<void> => storeValue(storageKeys.registrationMode, null);
