/*
 * Puts together a screen's support button, the dialogs of its options and the coach mark that
 * points at it. A press on the button or on an option is tracked here, then opens a dialog or
 * navigates. The coach mark doesn't open the button itself: its cutout sets a flag that forces the
 * button open, and the button's press handler clears it. A parent can trigger the same two
 * handlers through the ref.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { useAnalytics } from '@/services/analytics/analytics';
import { useDynamicBundling } from '@/services/bundles/useDynamicBundling';
import { useActiveDevice } from '@/services/devices/activeDevice';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import type { FabWidgetHandle, FabWidgetProps } from '@/ui/screen/supportButton';
import { useTechSupportOptions } from './actions/useTechSupportOptions';
import { TechSupportFAB } from './button/TechSupportFAB';
import { CoachMark } from './coachMark/CoachMark';
import { OptionModals } from './modals/OptionModals';
import { SupportOptionViewedEvent, TechSupportFABTappedEvent } from './supportEvents';
import { optionAnalyticsNames, TechSupportOption } from './techSupportOption';

export type { FabWidgetHandle };

/** The floating support button of a screen, with its dialogs and its coach mark. */
export function FabWidget({ ref, location, extended, isTabBarShown, customFab }: FabWidgetProps) {
  const navigation = useAppNavigation();
  const route = useRoute();
  // Some screens open in a tab and outside the tabs, where the phone's own bar would cover the button.
  const isInTab = useContext(BottomTabBarHeightContext) !== undefined;
  const analytics = useAnalytics();
  const bundle = useDynamicBundling();
  const { qbhPlusMobileFeature } = useFeatures();
  const { deviceModel } = useActiveDevice();
  // Looks at the first route of the surrounding navigator, so it also holds on screens opened on
  // top of 'PrivacyScreen'.
  const isInPrivacyTab = String(useNavigation().getState()?.routes[0]?.name) === 'PrivacyScreen';
  // `lines` takes what else the hook returns and goes to the dialogs unopened.
  const { options, availableSupportOptions, ...lines } = useTechSupportOptions(isInPrivacyTab);

  // Undefined until the button has reported its width, which keeps the coach mark from being drawn
  // without a size to go by.
  const [buttonWidth, setButtonWidth] = useState<number>();
  const [selected, setSelected] = useState<TechSupportOption>();
  // Options can vanish while their dialog is open. Setting state while drawing makes React draw
  // again at once, before the children see the stale choice, and the check for undefined ends it
  // after one round.
  if (selected !== undefined && !options.includes(selected)) setSelected(undefined);

  // Makes the button act as if pressed.
  const [isCutoutPressed, setCutoutPressed] = useState(false);

  const onFABPress = () => {
    // The flag tells the two ways of opening apart, so it has to be read before it is cleared
    // below. The device model is sent along only from 'My devices'.
    analytics.trackEvent(
      isCutoutPressed
        ? TechSupportFABTappedEvent('Tech support coachmark')
        : TechSupportFABTappedEvent(location, location === 'My devices' ? deviceModel : undefined),
    );
    // Without this the button would stay forced open, and later presses would be tracked as coming
    // from the coach mark.
    setCutoutPressed(false);
  };

  const onOptionPress = (option: TechSupportOption) => {
    analytics.trackEvent(
      SupportOptionViewedEvent(optionAnalyticsNames[option], 'FAB', availableSupportOptions),
    );
    // The privacy option only navigates, so it clears the selection and no dialog opens.
    setSelected(option === TechSupportOption.PRIVACY ? undefined : option);
    if (option === TechSupportOption.DEVICE)
      navigation.navigate('TechSupportStackNavigator', { screen: 'TechSupportScreen' });
    // The privacy tab brings this route along; no other navigator knows it.
    if (option === TechSupportOption.PRIVACY)
      navigation.dispatch({ type: 'NAVIGATE', payload: { name: 'PrivacyHelpCenter' } });
  };
  useLastingHandle(ref, { onFABPress, onOptionPress });

  // Without a bundle the button is shown; a bundle hides it unless its services include 'yvk'.
  // This return and the next stand below the hooks, which React needs to run in the same order at
  // every drawing.
  if (bundle && !bundle.selectedServices.includes('yvk')) return null;
  // A custom button replaces everything below, the dialogs and the coach mark included.
  if (customFab) return customFab;
  return (
    <>
      {route.name !== 'HardwareTestResultScreen' && (
        <TechSupportFAB
          options={options}
          onPress={onFABPress}
          onOptionPress={onOptionPress}
          onFabWidth={setButtonWidth}
          isTabBarShown={isTabBarShown && isInTab}
          extended={extended}
          forceOpen={isCutoutPressed}
        />
      )}
      <OptionModals
        {...lines}
        selected={selected}
        onDismiss={() => setSelected(undefined)}
        navigation={navigation}
      />
      {buttonWidth !== undefined && options.length > 0 && !qbhPlusMobileFeature && (
        <CoachMark buttonWidth={buttonWidth} onPressCutout={() => setCutoutPressed(true)} />
      )}
    </>
  );
}

/** The parent gets one handle for good, which always does what the latest drawing would. */
function useLastingHandle(ref: FabWidgetProps['ref'], handle: FabWidgetHandle): void {
  // Holds the handlers of the latest drawing, which close over its options, location and flags.
  const latest = useRef(handle);
  // Has no dependency list on purpose: it runs after every drawing, so the ref never lags behind
  // what is on the screen.
  useLayoutEffect(() => {
    latest.current = handle;
  });
  // The empty list keeps the handle's identity. Its functions look up `latest.current` only when
  // called; passing the handlers themselves would freeze those of the first drawing.
  useImperativeHandle(
    ref,
    () => ({
      // For example, a call after `location` has changed is tracked with the new location, though
      // the parent still holds the first handle.
      onFABPress: () => latest.current.onFABPress(),
      onOptionPress: (option) => latest.current.onOptionPress(option),
    }),
    [],
  );
}
