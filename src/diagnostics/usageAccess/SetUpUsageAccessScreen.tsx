import { useRef } from 'react';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { startUsageAccessActivity } from '@/platform/androidSettings';
import { appState } from '@/platform/appState';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import {
  UsageAccessPermissionDeniedEvent,
  UsageAccessPermissionGrantedEvent,
} from '@/services/permissions/permissionEvents';
import { useReturn } from '@/ui/navigation/useReturn';
import { AlertScreen } from '../alertKit/AlertScreen';
import { SetUpUsageAccess } from './SetUpUsageAccess';

const source = 'SetUpUsageAccessScreen';

/** Only the phone's settings can let the app see what other apps use. */
export function SetUpUsageAccessScreen() {
  const analytics = useAnalytics();
  const navigation = useAppNavigation();
  const isInSettings = useRef(false);

  function finish(isGranted: boolean): void {
    if (!isInSettings.current) return;
    isInSettings.current = false;
    analytics.trackEvent(
      isGranted ? UsageAccessPermissionGrantedEvent(source) : UsageAccessPermissionDeniedEvent(source),
    );
    if (isGranted && navigation.isFocused()) navigation.navigate('SetupCompleteScreen');
  }

  function openSettings(): void {
    isInSettings.current = true;
    startUsageAccessActivity();
    // Without it there is no answer yet: the user is only on the way there.
    AdditionalPermissions.hasUsageAccessPermission().then((isHeld) => isHeld && finish(true), ignore);
  }

  useReturn(() => {
    if (appState.current() === 'active' && isInSettings.current)
      AdditionalPermissions.hasUsageAccessPermission().then(finish, ignore);
  });

  return (
    <AlertScreen>
      <SetUpUsageAccess onOpenUsageAccessButtonPress={openSettings} />
    </AlertScreen>
  );
}
