import { useCallback, useRef } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import { restoreDefaultSMSAppIfNecessary } from '../restore/sms/smsRole';
import { addRestoreListener } from '../sdkEvents';
import { useBackgroundPhotoTip } from './tips/useBackgroundPhotoTip';
import { useBackupEnd } from './useBackupEnd';
import { useNewContent } from './useNewContent';

interface Home {
  navigation: AppNavigation;
  setShowNPS: (isShown: boolean) => void;
}

/** What the home looks after by itself: its tip, the end of a backup, and the SMS role that a restore has left. */
export function useHomeScreenState({ navigation, setShowNPS }: Home) {
  const tip = useBackgroundPhotoTip();
  const backupsEnded = useBackupEnd(() => setShowNPS(true));
  useNewContent();
  useSmsRole(navigation);
  return { ...tip, backupsEnded };
}

/** Once for each restore: the way back from the guide must not lead to it again. */
function useSmsRole(navigation: AppNavigation): void {
  const isTold = useRef(false);
  const look = useCallback(() => {
    if (!isAndroid || isTold.current || !navigation.isFocused()) return;
    restoreDefaultSMSAppIfNecessary(navigation).then((wasNecessary) => {
      isTold.current = wasNecessary;
    }, ignore);
  }, [navigation]);
  useFrontEffect(look);
  useSubscription(addRestoreListener, ({ state }) => {
    isTold.current = false;
    if (state !== 'IN_PROGRESS' && state !== 'UPDATING') look();
  });
}
