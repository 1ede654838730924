/*
 * Decides between the backup home and the introduction, by whether the setup is stored as
 * complete. The stored answer is read after each drawing and each time the screen gains focus,
 * until it is yes. From then on the result follows the run and delta states of the store.
 */
import { useEffect, useMemo, useState } from 'react';
import type { BackupHomeParams } from '@/config/routes/backup';
import { useAppSelector } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { backupSelector } from './backupSlice';

export type InitialScreen =
  { route: 'BackupHome'; params: BackupHomeParams } | { route: 'GetStarted'; params?: undefined };

/** Where the screen named `from` leads a user into the backup. */
export function useCloudBackupInitialScreen(
  navigation: Pick<AppNavigation, 'addListener'>,
  from: string,
): InitialScreen {
  const persistence = usePersistence();
  // Goes from false to true and never back; until the first answer the route is GetStarted.
  const [isSetUp, setSetUp] = useState(false);
  const currentState = useAppSelector((state) => backupSelector(state).currentState);
  const deltaState = useAppSelector((state) => backupSelector(state).deltaState);

  // At every drawing: the setup may have been completed in another tab.
  useEffect(() => {
    // Once set up, nothing more is read, and the cleanup of the previous effect has already
    // removed its listener.
    if (isSetUp) return undefined;
    const read = () =>
      void persistence.isBackupSetupComplete().then((isComplete) => isComplete && setSetUp(true), ignore);
    // Read at once as well, since the screen may have gained focus before the listener was added.
    // Returning the unsubscriber keeps it to one listener, although the effect runs at every
    // drawing.
    read();
    return navigation.addListener('focus', read);
  });

  return useMemo(
    () =>
      isSetUp
        ? { route: 'BackupHome', params: { currentState, deltaState, isArrowVisible: false, from } }
        : { route: 'GetStarted' },
    [isSetUp, currentState, deltaState, from],
  );
}
