/*
 * Surrounds the body of an app's alert with the behavior that such alerts share. The body comes as
 * a function child, called on each render with the app's name, its icon and openSettings. A press
 * tracks the event, opens the settings, shows the survey and asks for a rating, in that order.
 */
import { type ReactNode, useState } from 'react';
import { NPSModal } from '@/NPSModal/NPSModal';
import { startApplicationSettingsDetailedInfoActivity, startSettingsOfApp } from '@/platform/androidSettings';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import type { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { AlertPrimaryActionTappedEvent } from '../alertEvents';
import { AlertScreen } from '../alertKit/AlertScreen';
import type { AppAlertBodyProps } from './AppAlert';
import { useAppIcon } from './useAppIcon';

interface AppAlertScreenProps {
  code: string;
  /**
   * Either field may be absent; the name serves the text, the package name the icon and the
   * settings.
   */
  data: { app_name?: string; app_package_name?: string };
  reviewTrigger: ReviewTrigger;
  children: (props: AppAlertBodyProps) => ReactNode;
}

/** A link can bring any text. */
const isPackageName = (name?: string): name is string => /^[\w.]+$/.test(name ?? '');

/** Leads to the phone's settings; then it is a good moment for the satisfaction survey and a rating. */
export function AppAlertScreen({ code, data, reviewTrigger, children }: AppAlertScreenProps) {
  const analytics = useAnalytics();
  const history = useInAppPersistence();
  const appIconUri = useAppIcon(data.app_package_name);
  const [isSurveyWanted, setSurveyWanted] = useState(false);

  const openSettings = () => {
    analytics.trackEvent(AlertPrimaryActionTappedEvent(code, data, 'Open settings'));
    // A name such as a#Intent;end fails the pattern and is treated like a missing one: the call in
    // the other branch takes no name.
    if (isPackageName(data.app_package_name)) startSettingsOfApp(data.app_package_name);
    else startApplicationSettingsDetailedInfoActivity();
    // Doesn't wait for the user's return from the settings. Closing the survey sets this back, so
    // another press shows it again.
    setSurveyWanted(true);
    // Not awaited, and a failure is ignored, so the rating can't disturb the press.
    appRating(false, reviewTrigger, history).catch(ignore);
  };

  return (
    <>
      <AlertScreen>
        {children({ appName: data.app_name, appIconUri, onOpenSettingsPress: openSettings })}
      </AlertScreen>
      <NPSModal
        visible={isSurveyWanted}
        sourceEvent="Alert primary action tapped"
        onClose={() => setSurveyWanted(false)}
      />
    </>
  );
}
