/*
 * Opens the smartwatch test in the browser, by a link made for this watch at the moment of the
 * press. The link needs an access token, the plan and the watch's number, which are gathered in
 * turn; a failure on the way leaves the user on this screen to try again. Once the browser has
 * opened, the app moves on, so the next screen is there when the user returns.
 */
import { seleczUvozavDevices } from '@/HomeDeviceInventory/selectors';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { systemAlert } from '@/platform/systemAlert';
import { getOrRefreshAccessToken } from '@/services/account/getOrRefreshAccessToken';
import { useAppSelector } from '@/services/appStore';
import { createDiagnosticsUrl, planInput } from '@/services/devices/createDiagnosticsUrl';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { getImei } from '@/services/imeiStore';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { Body } from '@/ui/text/typography';
import { usePlan } from '../link/usePlan';
import { Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const title = localize('TITLE');
const label = localize('LABEL');
const comeBack = label('When finished please return to the app.\u200b');

export function LaunchSmartwatchDiagnosticsScreen() {
  const { navigation, bar } = useEnrolmentNavigation();
  const { lastDeviceAdded } = useAppSelector(seleczUvozavDevices);
  const waitForPlan = usePlan();

  async function openTest() {
    // A failed refresh counts as no token, and so gets its own message instead of the general
    // alert.
    const oktaAccessToken = await getOrRefreshAccessToken().catch(() => undefined);
    if (!oktaAccessToken) return systemAlert.alert(title('Error'), label('Access token not available.'));
    // The plan's fields are spread first, so the ones given here win. The saved number comes
    // before that of the device added last.
    const { diagnosticsUrl } = await createDiagnosticsUrl({
      ...planInput(await waitForPlan()),
      // Adding the watch has emptied the store.
      deviceIdentityNumber: (await getImei()) || lastDeviceAdded?.imei || '',
      deviceType: 'SMARTWATCH',
      oktaAccessToken,
    });
    if (!diagnosticsUrl) throw new Error('Failed to generate diagnostics URL.');
    // Whoever has left during the requests must not be sent to the browser.
    if (!navigation.isFocused()) return;
    // Awaited before moving on: if the link can't be opened, the user stays here and gets the
    // alert.
    await links.openURL(diagnosticsUrl);
    navigation.navigate('AddMoreDevicesScreen');
  }
  const [start, isBusy] = useBusyAction(openTest, () => navigation.isFocused() && showGeneralAlert());

  // The spinner replaces the button, so there is nothing to press twice.
  if (isBusy) return <FullScreenLoadingSpinner />;
  return (
    <Step
      bar={bar}
      heading={title('The smartwatch diagnostic test will open in your phone’s default web browser.')}
      buttons={<DarkButton title={localize('BUTTON')('Start Test')} onPress={start} />}
    >
      <Body>{comeBack}</Body>
    </Step>
  );
}
