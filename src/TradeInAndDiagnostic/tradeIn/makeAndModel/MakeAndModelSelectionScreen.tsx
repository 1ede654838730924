/*
 * Runs the make and model step, keeping the cascade of choices and the alerts in state and leaving
 * the layout to the presenter. Each pick repeats the device search with everything known so far
 * and refreshes the lists after that field. Continue then either opens the naming screen, for an
 * enrolment, or searches once more and opens the estimate. Failed requests meet in one handler
 * that picks the alert, and at most one alert is visible at a time.
 */
import { useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { seleczUvozavDevices } from '@/HomeDeviceInventory/selectors';
import { localize } from '@/localization/localize';
import { useAppSelector } from '@/services/appStore';
import { getImei } from '@/services/imeiStore';
import { setAccessibilityFocus } from '@/ui/accessibility/setAccessibilityFocus';
import { Alert } from '@/ui/alerts/Alert';
import { NavigationBar } from '../../enrolment/NavigationBar';
import { useEnrolmentNavigation } from '../../enrolment/useEnrolmentNavigation';
import {
  AcceptedOfferAlreadyExistsError,
  IsKorvelCustomerError,
  isInvalidNumberError,
} from '../../logistics/logisticsErrors';
import { searchKorvelLogisticsDevices } from '../../logistics/logisticsSearch';
import { estimateFirstDevice } from '../catalogue/estimate';
import type { Field } from '../catalogue/facets';
import { NotEligibleAlert, serverError, UnavailableAlert, unavailable } from '../parts/alerts';
import { type Cascade, knownValues, startCascade, withListsAfter, withPick } from './cascade';
import { Presenter } from './MakeAndModelPresenter';

const title = localize('TITLE');

/**
 * The fallback covers whatever is not an invalid number or an already accepted offer. A customer
 * error also gets this text, but it is not seen, because that error opens the other alert.
 */
function messageOf(error: unknown) {
  if (isInvalidNumberError(error)) return { ...unavailable, title: title('Invalid Identity Number') };
  if (error instanceof AcceptedOfferAlreadyExistsError) {
    return { ...unavailable, title: title('Accepted Offer Already Exists') };
  }
  return serverError;
}

/** Asks what the IMEI or serial number left open, for a trade-in or for an enrolment. */
export function MakeAndModelSelectionScreen({ route }: ScreenProps<'MakeAndModelSelectionScreen'>) {
  const { deviceType, deviceIdentityNumber, logisticsDevices, isDiagnosticsModal, isUnavailable } =
    route.params;
  const { navigation, bar } = useEnrolmentNavigation();
  const { mobileDevices } = useAppSelector(seleczUvozavDevices);
  // The route's lists are read on the first render only; from then on the cascade changes through
  // picks.
  const [cascade, setCascade] = useState(() => startCascade(deviceType, logisticsDevices?.facets));
  const [activeField, setActiveField] = useState<Field>();
  const [isRefreshing, setRefreshing] = useState(false);
  const [isContinuing, setContinuing] = useState(false);
  // The previous step may already know that no estimate can be had, in which case the screen opens
  // with that alert showing.
  const [alert, setAlert] = useState<'notEligible' | 'message' | 'unavailable' | undefined>(
    isUnavailable ? 'unavailable' : undefined,
  );
  // Kept apart from the alert state, so that hiding the alert does not change its text.
  const [message, setMessage] = useState(serverError);
  const link = useRef<HostInstance>(null);

  const hideAlert = () => setAlert(undefined);
  const search = (known: Cascade) =>
    searchKorvelLogisticsDevices(deviceIdentityNumber, deviceType, knownValues(known), 1);

  // Returns undefined so that a caught request yields no result, which callers test before they go
  // on.
  function onAPIError(error: unknown): undefined {
    setMessage(messageOf(error));
    setAlert(error instanceof IsKorvelCustomerError ? 'notEligible' : 'message');
  }

  // The pick is worked out before the wait, and the same value serves both the search and the
  // final state. The cascade on screen stays as it was until the answer is in.
  async function fetchMakeAndModel(field: Field, value: string) {
    const picked = withPick(cascade, field, value);
    setActiveField(field);
    setRefreshing(true);
    const result = await search(picked).catch(onAPIError);
    setRefreshing(false);
    // After a failed search the pick is still kept, with the lists as they were.
    setCascade(result ? withListsAfter(picked, field, result.facets) : picked);
  }

  // An enrolment takes the number from the IMEI store rather than from the route, with an empty
  // string when nothing is stored. The ids pass through a Set, so a device listed twice is sent
  // once.
  async function openNaming() {
    navigation.navigate('NameYourDeviceScreen', {
      imeiSerial: (await getImei()) ?? '',
      facets: knownValues(cascade),
      deviceType,
      existingDeviceIds: [...new Set(mobileDevices.map(({ id }) => id))],
    });
  }

  async function onContinuePress() {
    if (isDiagnosticsModal) return openNaming();
    setContinuing(true);
    // The search is repeated with the full set of choices, because the estimate is made from its
    // result. A failure in either request goes to the same handler and leaves the estimate
    // undefined.
    const estimate = await search(cascade)
      .then((result) => estimateFirstDevice(deviceIdentityNumber, result))
      .catch(onAPIError);
    setContinuing(false);
    // The user may have left while the requests ran; without the focus check the estimate would
    // open over another screen.
    if (estimate && navigation.isFocused())
      navigation.navigate('EstimatedValueScreen', { deviceType, ...estimate });
  }

  return (
    <>
      <Presenter
        topBar={isDiagnosticsModal && <NavigationBar {...bar} />}
        cascade={cascade}
        activeField={activeField}
        isRefreshing={isRefreshing}
        isContinuing={isContinuing}
        onPick={fetchMakeAndModel}
        onContinue={onContinuePress}
        onNotFound={isDiagnosticsModal ? undefined : () => setAlert('notEligible')}
        linkRef={link}
      />
      <UnavailableAlert isVisible={alert === 'unavailable'} onHide={hideAlert} deviceType={deviceType} />
      <NotEligibleAlert
        isVisible={alert === 'notEligible'}
        onHide={hideAlert}
        onPressCloseButton={() => setAccessibilityFocus(link, 750)}
        reason="Device not found"
        deviceType={deviceType}
      />
      <Alert
        {...message}
        isVisible={alert === 'message'}
        setIsVisible={hideAlert}
        primaryButtonText={localize('BUTTON')('OK')}
        onPressPrimaryButton={hideAlert}
      />
    </>
  );
}
