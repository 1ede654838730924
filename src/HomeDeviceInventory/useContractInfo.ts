import { useFeatures } from '@/services/features/features';
import { useAccessToken } from './bootstrap/useAccessToken';
import { useContractIdRefresh } from './bootstrap/useContractIdRefresh';
import { useInventoryLoad } from './bootstrap/useInventoryLoad';

/** Loads the inventory of the user's contract for the screen that calls it. */
export function useContractInfo(): { accessToken?: string; contractId?: string } {
  const accessToken = useAccessToken();
  const { firstPolicy } = useContractIdRefresh(useFeatures().deviceInventoryFeature);
  useInventoryLoad({ accessToken, firstPolicy });
  return { accessToken, contractId: firstPolicy?.policyNumber };
}
