import { isDeviceIdFeatureEnabled } from '../../buildSwitches';
import { getValidContentEnvironment } from '../../environment';
import type { ContentFeature, FeatureSet, Features } from '../featureTypes';
import { configOf, isPresent, isUsable } from './nodes';

/** Works without any configuration: there is nothing to share then. */
export function parseAccountSharingFeature({
  accountSharingV1,
}: FeatureSet): Features['accountSharingFeature'] {
  if (!accountSharingV1) return null;
  const config = configOf(accountSharingV1);
  return {
    remainingShares: config?.remainingShares ?? 0,
    canInviteOthers: config?.canInviteOthers ?? false,
  };
}

export function parseContentFeature({ contentV1 }: FeatureSet): ContentFeature | null {
  const config = configOf(contentV1);
  if (!config) return null;
  const apiKey = config.apiKey?.trim();
  return apiKey
    ? { enabled: true, apiKey, environment: getValidContentEnvironment(config.environment?.trim()) }
    : { enabled: false };
}

/** The server has no node for this feature: its key is part of the build, which has none. */
const sdkServerAppKey = '';

export const parseDeviceIdFeature = (): Features['deviceIdFeature'] =>
  isDeviceIdFeatureEnabled && isUsable(sdkServerAppKey) ? { sdkServerAppKey } : null;

export const parseNPSFeature = ({ npsV1 }: FeatureSet): boolean => isPresent(npsV1);

export const parseInAppRatingFeature = ({ inAppRatingV1 }: FeatureSet): boolean => isPresent(inAppRatingV1);

/** The server sends the numbers as texts. Without a session length there are no thresholds. */
export function inAppRatingThresold({ inAppRatingV1 }: FeatureSet): Features['inAppRatingThresold'] {
  const thresholds = configOf(inAppRatingV1)?.thresholds;
  if (!thresholds) return null;
  const averageSessionInSeconds = Number(thresholds.averageSessionInSeconds);
  const monthlyAppLaunchCount = Number(thresholds.monthlyAppLaunchCount);
  return averageSessionInSeconds ? { averageSessionInSeconds, monthlyAppLaunchCount } : null;
}

export function inAppFeedback({ inAppFeedbackV1 }: FeatureSet): Features['inAppFeedback'] {
  const emailAddress = configOf(inAppFeedbackV1)?.emailAddress;
  return isUsable(emailAddress) ? { emailAddress } : null;
}
