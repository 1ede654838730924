import { useFeatures } from '@/services/features/features';
import { useAccessToken } from './useAccessToken';
import { useContractIdRefresh } from './useContractIdRefresh';
import { useInventoryLoad } from './useInventoryLoad';

/** Loads the inventory of the user's contract for the screen that calls it. */
export function useContractInfo(): { accessToken?: string; contractId?: string } {
  const accessToken = useAccessToken();
  const { firstPolicy } = useContractIdRefresh(useFeatures().deviceInventoryFeature);
  useInventoryLoad({ accessToken, firstPolicy });
  return { accessToken, contractId: firstPolicy?.policyNumber };
}
