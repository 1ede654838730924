import { useCallback } from 'react';
import type { RestoreOrigin } from '@/config/routes/backup';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import { isRestoringContacts } from './contactsRun';

/** For a screen with the backup's settings: they are not the user's until a restore of contacts ends. */
export function useWayForRestore(fromScreen: RestoreOrigin): void {
  const navigation = useAppNavigation();
  useFrontEffect(
    useCallback(() => {
      if (isRestoringContacts()) navigation.replace('ContactsRestoreScreen', { fromScreen });
    }, [navigation, fromScreen]),
  );
}
