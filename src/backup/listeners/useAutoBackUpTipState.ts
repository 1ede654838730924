import { useEffect } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { usePersistence } from '@/services/storage/backupConfigPersistence';

/** A user who chose never to back up gets the tip at the next start, not at once. */
export function useAutoBackUpTipState(): void {
  const persistence = usePersistence();
  useEffect(() => {
    async function armTip() {
      if (!(await persistence.shouldEnableAutoBackupTipsOnNextLaunch())) return;
      await Promise.all([
        persistence.setShowAutoBackupTips(true),
        persistence.setEnableAutoBackupTipsOnNextLaunch(false),
      ]);
    }
    armTip().catch(ignore);
  }, [persistence]);
}
