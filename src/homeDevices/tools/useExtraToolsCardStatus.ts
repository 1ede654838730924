/*
 * Decides in two steps whether the card is offered. The account and the white label are checked
 * during render; only if they allow it does an effect read the features and the stored day.
 */
import { useEffect, useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { getFeatures } from '@/services/features/features';
import { useHold } from '@/ui/loading/Together';
import { useExtraToolsCardScheduler } from './ExtraToolsCardScheduler';

/** Whether to point to the tools: for those who have the backup, but no account yet. */
export function useExtraToolsCardStatus(): boolean {
  const scheduler = useExtraToolsCardScheduler();
  const mayBeOffered = !useSignedInUser() && whiteLabelConfiguration.shouldShowToolsCard === true;
  // Undefined means undecided, which is what holds the display; false is an answer.
  const [isOffered, setOffered] = useState<boolean>();
  useHold(mayBeOffered && isOffered === undefined);
  useEffect(() => {
    async function decide() {
      const { synchronossFeature } = await getFeatures();
      const isDue = await scheduler.getScheduleExtraToolsCard();
      setOffered(synchronossFeature !== null && isDue);
    }
    // A failure turns an open question into false, which ends the hold, but leaves an earlier
    // answer alone.
    if (mayBeOffered) decide().catch(() => setOffered((last) => last ?? false));
  }, [mayBeOffered, scheduler]);
  return mayBeOffered && isOffered === true;
}
