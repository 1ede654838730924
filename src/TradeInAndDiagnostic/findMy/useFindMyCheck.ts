import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { sleep } from '@/services/helpers/sleep';
import { FMIPStatus } from '../FMIPStatus';
import { FindMyIphoneStatus, findMyIphoneStatus } from './findMyIphoneStatus';

const statuses = {
  [FindMyIphoneStatus.ENABLED]: FMIPStatus.on,
  [FindMyIphoneStatus.DISABLED]: FMIPStatus.off,
  [FindMyIphoneStatus.ERROR]: FMIPStatus.error,
};

/** Long enough to see that a check takes place. */
const pause = 1000;

interface FindMyCheck {
  initial: FMIPStatus;
  /** Stands in for the server's answer. */
  override?: FMIPStatus;
  onAnswer: (status: FMIPStatus) => void;
}

/** Checks on request. An answer that comes after the screen has lost the focus is dropped. */
export function useFindMyCheck({
  initial,
  override,
  onAnswer,
}: FindMyCheck): [FMIPStatus, check: () => void] {
  const [status, setStatus] = useState(initial);
  const [isChecking, setIsChecking] = useState(false);
  const awaited = useRef<object>(undefined);

  const endCheck = useCallback(() => {
    awaited.current = undefined;
    setIsChecking(false);
  }, []);
  useFocusEffect(useCallback(() => endCheck, [endCheck]));

  async function check(): Promise<void> {
    const thisCheck = {};
    awaited.current = thisCheck;
    setIsChecking(true);
    await sleep(pause);
    const answer = override ?? statuses[await findMyIphoneStatus()];
    if (awaited.current !== thisCheck) return;
    endCheck();
    setStatus(answer);
    onAnswer(answer);
  }

  return [isChecking ? FMIPStatus.checking : status, () => void check()];
}
