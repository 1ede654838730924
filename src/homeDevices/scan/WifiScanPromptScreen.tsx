import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppDispatch } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { noBackButton } from '@/ui/navigation/noBackButton';
import { DoNotScanHomeNetworkTapped, ScanHomeNetworkTapped } from '../homeDeviceEvents';
import { useScanPromptScreenContent } from './useScanPromptScreenContent';
import { WifiScanPromptView } from './WifiScanPromptView';

export function WifiScanPromptScreen({ navigation, route }: ScreenProps<'WifiScanPromptScreen'>) {
  const analytics = useAnalytics();
  const dispatch = useAppDispatch();
  const content = useScanPromptScreenContent();
  const isStranded = route.params?.backDisabled === true || !navigation.canGoBack();
  useLayoutEffect(() => {
    if (isStranded) navigation.setOptions({ ...noBackButton, gestureEnabled: false });
  }, [navigation, isStranded]);

  function onScanPress() {
    analytics.trackEvent(ScanHomeNetworkTapped());
    navigation.navigate('WifiScanScreen');
  }

  function onCancelPress() {
    analytics.trackEvent(DoNotScanHomeNetworkTapped());
    if (isStranded) dispatch(navigationActions.tabs({}));
    // Inside the tabs, the switch to them changes nothing.
    if (navigation.canGoBack()) navigation.goBack();
  }

  return <WifiScanPromptView {...content} onScanPress={onScanPress} onCancelPress={onCancelPress} />;
}
