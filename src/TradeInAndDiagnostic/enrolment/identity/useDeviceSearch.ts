/*
 * Looks up a device by its number and shows the outcome, for the phone screen as well as the
 * tablet and watch one. useBusyAction wraps the work and gives the caller a function to start it
 * and a busy flag.
 */
import type { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { saveImei } from '@/services/imeiStore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { isInvalidNumberError } from '../../logistics/logisticsErrors';
import { noFacets, searchKorvelLogisticsDevices } from '../../logistics/logisticsSearch';

/**
 * Only a number the logistics service calls invalid gets the eligibility message; other failures,
 * such as a lost connection, get the general alert.
 */
function ImeiValidationAlert(failure: unknown): void {
  if (isInvalidNumberError(failure)) {
    systemAlert.alert(localize('TITLE')('Your Device is not eligible for Registration'), '', [
      { text: localize('BUTTON')('OK') },
    ]);
  } else showGeneralAlert();
}

/** Keeps an IMEI or serial number for the later steps, looks it up, and goes on to make and model. */
export function useDeviceSearch(navigation: AppNavigation, deviceType: DeviceType) {
  async function saveImeiAndContinue(deviceIdentityNumber: string) {
    // Saved before the search, so that even a refused number is still in the store afterwards.
    await saveImei(deviceIdentityNumber);
    const logisticsDevices = await searchKorvelLogisticsDevices(
      deviceIdentityNumber,
      deviceType,
      noFacets,
      1,
    );
    // The user may leave during the search; without this check a late answer would push the next
    // screen over wherever they are now. Failures are likewise shown only while focused.
    if (!navigation.isFocused()) return;
    navigation.navigate('MakeAndModelSelectionScreen', {
      deviceType,
      deviceIdentityNumber,
      logisticsDevices,
      isDiagnosticsModal: true,
    });
  }
  return useBusyAction(
    saveImeiAndContinue,
    (failure) => navigation.isFocused() && ImeiValidationAlert(failure),
  );
}
