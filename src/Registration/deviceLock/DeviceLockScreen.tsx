import { usePreventRemove } from '@react-navigation/native';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { storePromise } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { navigationActions } from '@/services/navigation/navigationState';
import { requestDeviceAdminPermission } from '@/services/permissions/deviceAdmin';
import { makeFormScreen } from '@/ui/forms/makeFormScreen';
import { Illustration } from '@/ui/illustrations/Illustration';

async function openTabs(): Promise<void> {
  const store = await storePromise;
  store.dispatch(navigationActions.tabs({}));
}

const Offer = makeFormScreen({
  topImageSVGElement: (
    <Illustration name="deviceLock" width={154} height={91} style={{ alignSelf: 'center', margin: 24 }} />
  ),
  title: localize('TITLE')('Protect your content if your device is lost or stolen'),
  prompt:
    whiteLabelConfiguration.whiteLabelName +
    localize('LABEL')(
      ' allows our tech support analysts to remotely lock your device in the event the device is lost or stolen. To enable this feature, please activate Quenby as a device admin.',
    ),
  inputs: [],
  primaryButtonTitle: 'Activate',
  // The system's question opens over the tabs; the settings show later how it was answered.
  onContinue: async () => {
    requestDeviceAdminPermission().catch(ignore);
    await openTabs();
  },
  extraButtons: [{ title: localize('TITLE')('Not Now'), onPress: openTabs }],
});

/** Offers the remote lock to a phone that has just registered; its two buttons are the only way on. */
export function DeviceLockScreen(props: ScreenProps<'DeviceLockScreen'>) {
  usePreventRemove(true, () => undefined);
  return <Offer {...props} />;
}
