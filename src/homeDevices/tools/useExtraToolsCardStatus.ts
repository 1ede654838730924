import { useEffect, useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useExtraToolsCardScheduler } from './ExtraToolsCardScheduler';

/** Whether to point to the tools: for those who have the backup, but no account yet. */
export function useExtraToolsCardStatus(): boolean {
  const scheduler = useExtraToolsCardScheduler();
  const isUser = useSignedInUser() !== undefined;
  const [isOffered, setOffered] = useState(false);
  useEffect(() => {
    async function decide() {
      const { synchronossFeature } = await getFeatures();
      const isDue = await scheduler.getScheduleExtraToolsCard();
      setOffered(synchronossFeature !== null && isDue);
    }
    if (!isUser && whiteLabelConfiguration.shouldShowToolsCard) decide().catch(ignore);
  }, [isUser, scheduler]);
  return isOffered && !isUser;
}
