/*
 * Shows the scan's results with fixed, empty values, and asks for Wi-Fi when the phone is known to
 * be without it. The network state opens the dialog, and dismissing that goes back one screen,
 * while the header's back button returns to the first screen of the stack.
 */
import { useLayoutEffect, useState } from 'react';
import { localize } from '@/localization/localize';
import { useNetworkState } from '@/services/helpers/useNetworkState';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Dialog } from '@/ui/modal/Dialog';
import { BackButton } from '@/ui/navigation/backButton';
import { Body } from '@/ui/text/typography';
import { WifiScanPresenter } from './WifiScanPresenter';

/** Nothing scans the network yet, so the list stays at its beginning. */
export function WifiScanScreen() {
  const navigation = useAppNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: (look: object) => <BackButton {...look} onBack={() => navigation.popToTop()} />,
    });
  }, [navigation]);

  const isOnWifi = useWifiConnectionState();
  const [isDismissed, setDismissed] = useState(false);
  // Compares with false, because undefined means not known yet and mustn't open the dialog.
  const asksForWifi = isOnWifi === false && !isDismissed;
  function giveUp() {
    // The dialog has this one handler for its button and for its dismissal. Once the first call
    // has been rendered, another does nothing, so the screen doesn't go back twice.
    if (!asksForWifi) return;
    setDismissed(true);
    navigation.goBack();
  }

  return (
    <>
      <WifiScanPresenter progress={0} identifiedDevices={[]} unidentifiedDevices={0} />
      <ConnectToWifiDialog visible={asksForWifi} onDismiss={giveUp} />
    </>
  );
}

/** Whether the phone is on Wi-Fi; nothing while that isn't known. */
function useWifiConnectionState(): boolean | undefined {
  // 'wifi' gives true and 'cellular' false, while a missing state counts as 'unknown' and gives
  // undefined.
  const type = useNetworkState()?.type ?? 'unknown';
  return type === 'unknown' ? undefined : type === 'wifi';
}

const ConnectToWifiDialog = ({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) => (
  <Dialog
    visible={visible}
    title={localize('TITLE')('Connect to Wi-Fi')}
    onDismiss={onDismiss}
    actions={[{ text: localize('BUTTON')('Okay'), onPress: onDismiss }]}
  >
    <Body>
      {localize('LABEL')(
        'In order to scan for devices, you need to be connected to your home Wi-Fi network.',
      )}
    </Body>
  </Dialog>
);
