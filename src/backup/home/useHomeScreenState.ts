import { useBackgroundPhotoTip } from './tips/useBackgroundPhotoTip';
import { useBackupEnd } from './useBackupEnd';
import { useNewContent } from './useNewContent';

/** What the home looks after by itself: its tip, new content, and the end of a backup. */
export function useHomeScreenState({ setShowNPS }: { setShowNPS: (isShown: boolean) => void }) {
  const tip = useBackgroundPhotoTip();
  const backupsEnded = useBackupEnd(() => setShowNPS(true));
  useNewContent();
  return { ...tip, backupsEnded };
}
