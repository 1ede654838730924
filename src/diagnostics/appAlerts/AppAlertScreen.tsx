import { useState } from 'react';
import { NPSModal } from '@/NPSModal/NPSModal';
import { links } from '@/platform/links';
import { isAndroid } from '@/platform/operatingSystem';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import type { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { AlertScreen } from '../alertKit/AlertScreen';
import { AlertPrimaryActionTappedEvent } from '../alerts/alertEvents';
import { AppAlert, type AppAlertTexts } from './AppAlert';
import { useAppIcon } from './useAppIcon';

interface AppAlertScreenProps extends AppAlertTexts {
  code: string;
  data: { app_package_name?: string };
  reviewTrigger: ReviewTrigger;
}

/** Leads to the phone's settings; then it is a good moment for the satisfaction survey and a rating. */
export function AppAlertScreen({ code, data, reviewTrigger, ...texts }: AppAlertScreenProps) {
  const analytics = useAnalytics();
  const history = useInAppPersistence();
  const appIconUri = useAppIcon(data.app_package_name);
  const [isSurveyWanted, setSurveyWanted] = useState(false);

  const openSettings = () => {
    analytics.trackEvent(AlertPrimaryActionTappedEvent(code, data, 'Open settings'));
    if (isAndroid) links.openSettings().catch(ignore);
    setSurveyWanted(true);
    appRating(false, reviewTrigger, history).catch(ignore);
  };

  return (
    <>
      <AlertScreen>
        <AppAlert {...texts} appIconUri={appIconUri} onOpenSettingsPress={openSettings} />
      </AlertScreen>
      <NPSModal
        visible={isSurveyWanted}
        sourceEvent="Alert primary action tapped"
        onClose={() => setSurveyWanted(false)}
      />
    </>
  );
}
