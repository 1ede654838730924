/*
 * Shows one device, found either by its id or from a search result, with its guides, support,
 * coverage and removal. The route's params decide the mode: a match gets a floating add button,
 * and an inventory device may get the removal block. Forms and the support window open through
 * flags in the store, which the handlers here set by dispatching. After an add the params are
 * replaced in place, so the same screen turns from the match into the stored device.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import type { DeviceType } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { AccessibleView } from '@/ui/accessibility/AccessibleView';
import { LiveAgentCard } from '@/ui/cards/LiveAgentCard';
import { Together } from '@/ui/loading/Together';
import { PortalHost } from '@/ui/portal/Portal';
import { makeAndModel } from '@/ui/text/makeAndModel';
import { useColorsOnWhite } from '@/ui/theme/useColorsOnWhite';
import * as actions from '../actions';
import { EditDeviceDetailsForm } from '../forms/EditDeviceDetailsForm';
import { EdizUvozavDeviceDetailsForm } from '../forms/EdizUvozavDeviceDetailsForm';
import { formInputOf } from '../forms/formInput';
import { GuideCards, guidesRing } from '../guides/GuideCards';
import { type ContentKey, useGuideContent } from '../guides/useGuideContent';
import { selectDeviceDetails, selectUserData } from '../selectors';
import { Page } from '../ui/page';
import { AddDeviceButton } from './AddDeviceButton';
import { DeviceCoverage } from './DeviceCoverage';
import { DeviceHeading, LearnMore } from './DeviceHeading';
import { BusyOverlay, RemoveDevice } from './removal';
import { useRemoveMobileDevice } from './subFeatures';
import { isMobileType, useDeviceDetails } from './useDeviceDetails';
import { useRemoveDeviceFromInventory } from './useRemoveDeviceFromInventory';

/**
 * Bottom padding for a match, in place of 16, so the last card can scroll clear of the floating
 * button.
 */
const roomForButton = 100;

/** A device of the inventory, or a match of the search that can be added to it. */
export function DeviceDetailsScreen({ route: { params } }: ScreenProps<'DeviceDetailsScreen'>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { backgroundColor } = useColorsOnWhite();
  const { fileClaimUrl, contractId, inventoryId } = useAppSelector(selectUserData);
  const isSupportOffered = useAppSelector((app) => selectDeviceDetails(app).showQB3TechSupportModal);
  // Both params are optional, and so is the whole params object.
  const { deviceDetails: device, deviceDetailsIncomplete } = useDeviceDetails(
    params?.id,
    params?.deviceSearchResult,
  );
  const { id, imei, nickName, deviceType } = device;
  const removal = useRemoveDeviceFromInventory(navigation, id, imei);
  // The hook must stay on the left. After the id check it would be skipped for stored devices, and
  // the number of hooks would change once a match is added.
  const mayRemove = useRemoveMobileDevice() || id !== undefined;
  // Goes by the param, not by a missing id. Adding the device clears the param, which takes away
  // the button and its padding.
  const isMatch = params?.deviceSearchResult !== undefined;
  const { enableDiagnosticsFlow } = whiteLabelConfiguration;
  const deviceName = makeAndModel(device);
  // Guides need strings, so a missing make or model becomes an empty one. The nickname falls back
  // with ||, so an empty one also gives way to make and model.
  const contentDevice = {
    brand: device.make ?? '',
    model: device.model ?? '',
    deviceName: nickName || deviceName,
  };
  const { guideContent, cards } = useGuideContent(contentDevice);

  // The flags are the store's: the next device would open with its form up.
  useEffect(
    () => () => {
      // This effect has just a cleanup. With a steady dispatch it runs when the screen unmounts,
      // not when the params change after an add.
      dispatch(actions.HideDeviceDetailsForm());
      dispatch(actions.HideMobileDeviceDetailsForm());
      dispatch(actions.HideQB3TechSupportModal());
    },
    [dispatch],
  );

  // Serves both the heading's edit and the floating add button. The IMEI is tested first, so such
  // a device gets the mobile form even with diagnostics on. Other mobile types go to the coverage
  // description when diagnostics are enabled. The rest, including a device without a type, get the
  // ordinary form.
  function addOrEdit() {
    if (imei) dispatch(actions.ShowMobileDeviceDetailsForm());
    else if (enableDiagnosticsFlow && deviceType && isMobileType(deviceType.code))
      navigation.navigate('DiagnosticsViewModalStack', {
        screen: 'CoverageDescriptionScreen',
        params: { deviceType },
      });
    else dispatch(actions.ShowDeviceDetailsForm());
  }

  // The type comes from the form's call, as it may differ from that of the device shown.
  const enrol = (kind: DeviceType) =>
    navigation.navigate('DiagnosticsViewModalStack', {
      screen: 'DeviceDiagnosticsModalScreen',
      params: { deviceType: kind },
    });

  // The filter is reset and the content requested before the guides screen opens. That screen
  // receives the title and the device as params, while the content goes through the store.
  function onPressGuideCard({ title, contentKey }: { title: string; contentKey: ContentKey }) {
    dispatch(actions.ResetFilterCount());
    dispatch(actions.GetGuidesContent(guideContent[contentKey]));
    navigation.navigate('GuidesScreen', { headerTitle: title, deviceName, device: contentDevice });
  }

  function openReceipt() {
    // A press does nothing until the device has both an id and an update time. Zero is a valid id
    // here, hence the comparison with undefined.
    if (id !== undefined && device.updatedAt) navigation.navigate('PurchaseReceiptScreen', { deviceId: id });
  }

  // With diagnostics, going back over the button leaves the screen; otherwise it just hides the
  // button. The handler is passed on while the screen has focus, so a screen covered by another
  // doesn't react.
  const onBackOverButton = enableDiagnosticsFlow
    ? navigation.goBack
    : () => dispatch(actions.HideFloatingActionButton());

  // The overlay, support window and forms sit outside the portal host and the scroll view. The
  // device form is mounted only with a contract, and the mobile one only with both an IMEI and an
  // id. An empty claim address gives no callback, which removes the claim link altogether instead
  // of disabling it.
  return (
    <Page style={{ backgroundColor }}>
      <PortalHost>
        <AccessibleView style={{ flex: 1 }}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: isMatch ? roomForButton : 16 }}
          >
            <DeviceHeading
              device={device}
              isIncomplete={deviceDetailsIncomplete}
              isMatch={isMatch}
              onPressEdit={addOrEdit}
            />
            <LearnMore />
            <Together ringStyle={guidesRing}>
              <GuideCards {...cards} contentDevice={contentDevice} onPressGuideCard={onPressGuideCard} />
              <LiveAgentCard onPressLiveSupport={() => dispatch(actions.ShowQB3TechSupportModal())} />
              <DeviceCoverage
                device={device}
                onPressFileClaim={
                  fileClaimUrl ? () => navigation.navigate('QBHPortal', { uri: fileClaimUrl }) : undefined
                }
                showReceiptUploadButton={params?.id !== undefined}
                onPressReceiptButton={openReceipt}
              />
              {!isMatch && mayRemove && (
                <RemoveDevice
                  removal={removal}
                  title={imei ? 'Remove Phone?' : 'Remove Device?'}
                  lead={imei ? 'To remove this Phone from coverage' : 'To remove this Device'}
                  nickName={nickName}
                />
              )}
            </Together>
          </ScrollView>
          {isMatch && (
            <AddDeviceButton
              pageColor={backgroundColor}
              onPress={addOrEdit}
              onBack={isFocused ? onBackOverButton : undefined}
            />
          )}
        </AccessibleView>
      </PortalHost>
      <BusyOverlay />
      <DeviceSupportModal
        visible={isSupportOffered}
        onDismiss={() => dispatch(actions.HideQB3TechSupportModal())}
      />
      {!!contractId && (
        <EditDeviceDetailsForm
          formInput={formInputOf(device, inventoryId)}
          deviceType={deviceType}
          catalogSource={device.catalogSource}
          onAdded={(added) => navigation.setParams({ id: added.id, deviceSearchResult: undefined })}
          addNewPhoneSmartWatchTablet={enrol}
        />
      )}
      {!!imei && id !== undefined && (
        <EdizUvozavDeviceDetailsForm mobileDeviceId={id} nickName={nickName ?? ''} />
      )}
    </Page>
  );
}
