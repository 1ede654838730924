import { useEffect } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { restoreDefaultSMSAppIfNecessary } from '../restore/sms/smsRole';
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
  useEffect(() => {
    if (isAndroid) restoreDefaultSMSAppIfNecessary(navigation).catch(ignore);
  }, [navigation]);
  return { ...tip, backupsEnded };
}
