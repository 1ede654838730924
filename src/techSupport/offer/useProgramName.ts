import type { Features } from '@/config/features/featureTypes';
import { localize } from '@/localization/localize';

/** What the tenant calls its live help. */
export function useProgramName({ useFeatures }: { useFeatures: () => Features }): string {
  return useFeatures().techSupportFeature?.programName ?? localize('TITLE')('Tech Support');
}
