import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';

/** What stands in the field when the identification opens. */
export const getImeiSerial = () => getValue(storageKeys.tradeInImeiSerial).catch(() => null);

/** @offered No screen keeps the number. */
export const saveImeiSerial = (number: string) => storeValue(storageKeys.tradeInImeiSerial, number);
