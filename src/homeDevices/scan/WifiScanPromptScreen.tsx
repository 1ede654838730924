/*
 * Hosts the scan prompt in two situations: above another screen, where cancelling goes back, and
 * stranded, where cancelling has to lead to the tabs.
 */
import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAppDispatch } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { noBackButton } from '@/ui/navigation/noBackButton';
import { WifiScanPromptPresenter } from './WifiScanPromptPresenter';

export function WifiScanPromptScreen({ navigation, route }: ScreenProps<'WifiScanPromptScreen'>) {
  const dispatch = useAppDispatch();
  const isStranded = route.params?.backDisabled === true || !navigation.canGoBack();
  useLayoutEffect(() => {
    // A layout effect, so that the back button is gone before the first paint. The swipe goes with
    // it.
    if (isStranded) navigation.setOptions({ ...noBackButton, gestureEnabled: false });
  }, [navigation, isStranded]);

  // With `backDisabled` set above another screen both steps run, the switch and then the step
  // back.
  function leave() {
    if (isStranded) dispatch(navigationActions.tabs({}));
    // Inside the tabs, the switch to them changes nothing.
    if (navigation.canGoBack()) navigation.goBack();
  }

  return <WifiScanPromptPresenter onScan={() => navigation.navigate('WifiScanScreen')} onCancel={leave} />;
}
