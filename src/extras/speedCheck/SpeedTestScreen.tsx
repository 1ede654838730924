/*
 * Shows the speed check's web page and acts on the messages it sends. The address comes from the
 * route or else from the install's features; useSpeedCheckPage follows the loading and the back
 * question, while this component reads what the page says. The page's own back message and a back
 * press it leaves unanswered both end in `leave`. If the page is broken, or there is none to show,
 * the UnableToConnect dialog covers the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useContext, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import type { WebViewMessageEvent } from '@/platform/WebView';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { TechSupportOption } from '@/techSupport/techSupportOption';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { useBackAction } from '@/ui/navigation/useBackAction';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { type FabWidgetHandle, SupportButtonSlot } from '@/ui/screen/supportButton';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { isWebAddress, readTrustedRecord } from '@/ui/web/pageMessage';
import { WebPage } from '@/ui/web/WebPage';
import { setSpeedCheckAccessToken } from './messages';
import { UnableToConnect } from './UnableToConnect';
import { useSpeedCheckPage } from './useSpeedCheckPage';
import { useSpeedCheckUrl } from './useSpeedCheckUrl';

/** A link opens this screen whether or not the install has a speed check. */
const lacksSpeedCheck = () =>
  getFeatures().then(
    ({ speedTestFeature }) => speedTestFeature === null,
    () => true,
  );

/** The service's page that measures the connection. It has steps of its own, so it decides what "back" means. */
export function SpeedTestScreen({ route: { params } }: ScreenProps<'SpeedTestScreen'>) {
  const navigation = useAppNavigation();
  // The dialog is rendered only while this screen is in front, so it can't lie over another one.
  const isFocused = useIsFocused();
  const SupportButton = useContext(SupportButtonSlot);
  const supportButton = useRef<FabWidgetHandle>(null);
  const ownAddress = useSpeedCheckUrl();
  // An address in the route wins; a link without parameters falls back to the install's own.
  const address = params?.speedCheckUrl ?? ownAddress;
  // Comparing with true keeps the dialog away until the features have been read. An address from
  // the route counts as a page even when the feature is absent.
  const hasNoPage = useReadOnFocus(lacksSpeedCheck) === true && !address;

  function leave() {
    // A timer may call this after the user has moved to another tab; goBack must not run then.
    if (!navigation.isFocused()) return;
    params?.onBackFromWifiSecurityOrSpeedCheckScreen?.();
    navigation.goBack();
  }
  const { isLoading, isBroken, askToLeave, hasAnswered, viewProps } = useSpeedCheckPage(address, leave);
  useBackAction(askToLeave);

  function hear(event: WebViewMessageEvent) {
    const message = readTrustedRecord(event, address ?? '');
    // A message that yields no record is dropped before hasAnswered, so it can't cancel a pending
    // back press.
    if (!message) return;
    // Whatever the page says counts as an answer, even when none of the fields below is set.
    hasAnswered();
    const { view, handleBackClick, speedCheckTokenToSave, externalUrl } = message;
    // The branches exclude each other, so one message triggers at most one of these actions.
    if (view === 'ExperienceCard') {
      supportButton.current?.onFABPress();
      supportButton.current?.onOptionPress(TechSupportOption.DEVICE);
    } else if (handleBackClick === 'true') leave();
    else if (typeof speedCheckTokenToSave === 'string')
      setSpeedCheckAccessToken(speedCheckTokenToSave).catch(ignore);
    else if (isWebAddress(externalUrl)) openWebUrl(externalUrl).catch(ignore);
  }

  return (
    <View style={styles.screen}>
      {!!address && (
        <WebPage
          {...viewProps}
          testID="speed-check-page"
          source={{ uri: address }}
          cacheEnabled={false}
          cacheMode="LOAD_NO_CACHE"
          onMessage={hear}
        />
      )}
      {isLoading && <BusyIndicator size="large" style={styles.waiting} />}
      <SupportButton ref={supportButton} extended={false} isTabBarShown location="SpeedTestScreen" />
      {(isBroken || hasNoPage) && isFocused && <UnableToConnect onBack={leave} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
