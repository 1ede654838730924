/*
 * Each time the screen gains focus, this counts the visit and then asks whether the backup ad is
 * due. The write is awaited before the status is read, so that the answer can take the present
 * visit into account.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { useBackupStorageStatus } from '@/services/storage/backupStatusStorage';

const isBackupFeatureEnabled = async () => (await getFeatures()).synchronossFeature !== null;

/** Counts the visit, and says whether it is the one for the advertisement. Absent until that is known. */
export function useBackupAdStatus(): boolean | undefined {
  const storage = useBackupStorageStatus();
  const isUser = useSignedInUser() !== undefined;
  const [isDue, setDue] = useState<boolean>();
  useFocusEffect(
    useCallback(() => {
      const decide = async () => {
        await storage.setVisitCount().catch(ignore);
        // Reached even if counting failed. With the feature off, the answer is false and storage
        // isn't asked.
        return (await isBackupFeatureEnabled()) && storage.getShowAdStatusFromAsyncStorage();
      };
      const drop = whenAnswered(decide(), setDue, () => setDue(false));
      // On leaving, the pending answer is dropped and the next visit starts undecided.
      return () => {
        drop();
        setDue(undefined);
      };
    }, [storage]),
  );
  // An undefined `isDue` passes through `&&` unchanged; a signed-in user turns true into false.
  return isDue && !isUser;
}
