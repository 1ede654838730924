import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { selectShowEnrolledDevices, seleczUvozavDevices } from '@/HomeDeviceInventory/selectors';
import { useAppSelector } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { useIsDeviceEnrolled } from './useIsDeviceEnrolled';

/**
 * Whether the home plan could cover a phone, and covers none. Until the inventory answers, it is as at the last start;
 * absent when there was none.
 */
export function useIsPhoneUncovered(): boolean | undefined {
  const showEnrolledDevices = useAppSelector(selectShowEnrolledDevices);
  const { gezUvozavDeviceStatus } = useAppSelector(seleczUvozavDevices);
  const { isEnrolledDevice } = useIsDeviceEnrolled();
  const [known, setKnown] = useState<boolean>();
  const isAnswered = showEnrolledDevices && gezUvozavDeviceStatus === 'SUCCESS';
  if (isAnswered && known !== !isEnrolledDevice) setKnown(!isEnrolledDevice);

  useEffect(() => {
    getValue(storageKeys.isPhoneUncovered).then(
      (text) => text && setKnown((answered) => answered ?? text === 'true'),
      ignore,
    );
  }, []);
  useEffect(() => {
    if (known !== undefined) storeValue(storageKeys.isPhoneUncovered, String(known)).catch(ignore);
  }, [known]);
  return known;
}
