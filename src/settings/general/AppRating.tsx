import { appRating } from '../../app/rating/appRating';
import { ReviewTrigger } from '../../app/rating/reviewTriggers';
import { useInAppPersistence } from '../../app/rating/triggerHistory';
import { localize } from '../../localization/localize';
import { useFeatures } from '../../services/features/features';
import { SettingsDetailItem } from '../list/SettingsDetailItem';

export function AppRating() {
  const { isInAppRatingFeatureEnabled } = useFeatures();
  const history = useInAppPersistence();
  if (!isInAppRatingFeatureEnabled) return null;
  return (
    <SettingsDetailItem
      title={localize('LABEL')('Rate Us')}
      onPress={() => appRating(true, ReviewTrigger.MENU_RATE_US, history).catch(() => undefined)}
    />
  );
}
