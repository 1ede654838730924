/*
 * Lists the developer screens as buttons, followed by shortcuts to app screens and a few actions.
 * The screen keys come in as a prop and pass a filter, and each one left becomes a button that
 * navigates by that key. The rows for Find My and the in-app browser join the list on iOS only.
 */
import { useApolloClient } from '@apollo/client/react';
import { CommonActions } from '@react-navigation/native';
import { DEVELOPER_CLAIMS_SITE } from '@/config/environment';
import { crashReporter } from '@/platform/crashReporter';
import { isIOS } from '@/platform/operatingSystem';
import { useAppDispatch } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { removeAllValues } from '@/services/storage/storedValues';
import { FMIPStatus } from '@/TradeInAndDiagnostic/FMIPStatus';
import { ButtonPage, type DevAction } from '@/ui/dev/rows';
import { openWebUrl } from '@/ui/web/openWebUrl';

/** Other screens, or rows of their own, open these. */
const unlisted = ['Menu', 'Mock_Imei_Screen', 'Hardware_Test_Result', 'Repair_Options', 'FindMyIPhoneScreen'];
/**
 * A key can also hide itself by its ending: `Example_HIDE` gets no button, though the navigator
 * still has its route.
 */
const isListed = (key: string) => !unlisted.includes(key) && !key.endsWith('HIDE');

/**
 * Returns the press handler, so building the list opens nothing. The tenant goes into the path as
 * it is: `quenby mobile` keeps its space, which is what the invalid URL row is for.
 */
const openContactPage = (tenant: string) => () =>
  openWebUrl(`${DEVELOPER_CLAIMS_SITE}/${tenant}/general/contact-us.aspx`);

export function Menu({ screenKeys }: { screenKeys: readonly string[] }) {
  const navigation = useAppNavigation();
  const client = useApolloClient();
  const dispatch = useAppDispatch();

  // By name alone: a developer may open a screen without what it needs, or one that no navigator around has.
  const open =
    (route: string, params: object = {}) =>
    () =>
      navigation.dispatch(CommonActions.navigate(route, params));
  // The status travels as a route parameter, so the screen can be shown in each state whatever the
  // phone's real one is.
  const openFindMy = (fmipStatusCheckOverride: FMIPStatus) =>
    open('FindMyIPhoneScreen', { fmipStatusCheckOverride });

  // Each clearing step waits for the one before. If resetting the Apollo store or removing the
  // stored values rejects, the dispatches don't run and the app stays registered.
  async function clearCache(): Promise<void> {
    await client.resetStore();
    await removeAllValues();
    dispatch({ type: 'REGISTRATION/UNREGISTER' });
    dispatch(navigationActions.initial({}));
  }

  const onIPhones: DevAction[] = [
    ['FMIP Default', openFindMy(FMIPStatus.off)],
    ['FMIP Still On', openFindMy(FMIPStatus.on)],
    ['FMIP Failed To Check', openFindMy(FMIPStatus.error)],
    ['In-app browser (iOS) - Open invalid URL', openContactPage('quenby mobile')],
    ['In-app browser (iOS) - Open valid URL', openContactPage('quenbymobile')],
  ];

  return (
    <ButtonPage
      actions={[
        ...screenKeys.filter(isListed).map((key): DevAction => [key, open(key)]),
        ...(isIOS ? onIPhones : []),
        ['Device Imei Screen', open('DiagnosticsViewModalStack', { screen: 'DeviceImeiScreen' })],
        ['Imei Screen', open('DiagnosticsViewModalStack', { screen: 'RegistrationCompleteScreen' })],
        ['Failed State Screen', open('FailedTestStateScreen')],
        ['Clear Cache', clearCache],
        ['Test Crash', () => crashReporter.crash()],
      ]}
    />
  );
}
