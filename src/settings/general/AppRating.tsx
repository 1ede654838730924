/*
 * Offers a row for rating the app while the in-app rating feature is on. A press passes the stored
 * trigger history on to the rating service, and a failure there stays silent.
 */
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { SettingsDetailItem } from '../list/SettingsDetailItem';

export function AppRating() {
  const { isInAppRatingFeatureEnabled } = useFeatures();
  const history = useInAppPersistence();
  // Stands after both hooks, since React needs them called in the same order at each drawing,
  // whether the feature is on or off.
  if (!isInAppRatingFeatureEnabled) return null;
  return (
    <SettingsDetailItem
      title={localize('LABEL')('Rate Us')}
      onPress={() => appRating(true, ReviewTrigger.MENU_RATE_US, history).catch(ignore)}
    />
  );
}
