import { useState } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { useFeatures } from '../features/features';

/** Whether this phone has a tool that the protection report reports on. */
export function useProtectionReportFeature(): { shouldShowProtectionReportToolsCard: boolean } {
  const [lastAnswer, setLastAnswer] = useState(false);
  const features = useFeatures();
  const { protectionReportFeature, avastFeature, avastWifiSecurityFeature } = features;
  const isOffered = protectionReportFeature?.enabledPlatforms.includes(isAndroid ? 'ANDROID' : 'IOS');
  const hasScanner = isAndroid ? avastFeature !== null : features.isAvastWebShieldFeatureEnabled;
  // While the features load anew, and where the report isn't offered, the earlier answer stands.
  const answer = isOffered ? hasScanner || avastWifiSecurityFeature !== null : lastAnswer;
  if (answer !== lastAnswer) setLastAnswer(answer);
  return { shouldShowProtectionReportToolsCard: answer };
}
