/*
 * Explains what notifications are good for and offers two ways on, both of which lead to a consent
 * screen. "Allow" has the system ask and reports the outcome, while "Not Now" leaves the system
 * unasked. Both store what happened under the same key and pass on the consent parameters that
 * came with the route. The white-label configuration picks the picture and the consent screen, and
 * the carrier picks the words.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useCarrier } from '@/services/carrier';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { askForNotifications } from '@/services/permissions/askForNotifications';
import { NOTIFICATION_PERMISSION_KEY } from '@/services/permissions/notificationPermission';
import {
  PushNotificationPermissionDeniedEvent,
  PushNotificationPermissionGrantedEvent,
  PushNotificationPermissionNotAskedEvent,
} from '@/services/permissions/permissionEvents';
import { storeValue } from '@/services/storage/storedValues';
import { LightButton } from '@/ui/buttons/PillButtons';
import { Illustration } from '@/ui/illustrations/Illustration';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';
import { Body, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { notificationTexts } from './notificationTexts';

/** An iPhone asks for notifications only once, so the app says first what they are good for. */
export function IOSNotificationPermissionScreen({
  route,
}: Pick<ScreenProps<'PushNotificationPermission'>, 'route'>) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const pictureHeight = usePictureHeight(220);
  const { heading, text } = notificationTexts(useCarrier().notificationPermissionText);
  const { iosPushNotificationRequestImage: image, isElectronicConsentEnabled } = whiteLabelConfiguration;

  // The parent route comes after the spread, so it replaces one that the incoming parameters may
  // already hold.
  const goToConsent = () =>
    navigation.navigate(isElectronicConsentEnabled ? 'ElectronicConsentScreen' : 'ConsentScreen', {
      ...route.params.consentParams,
      parentRouteName: 'iOSPushNotificationPermission',
    });

  const allow = async () => {
    // Stored before the question is put and whatever the answer will be, because the value records
    // the question and not the consent: a refusal leaves 'shown' behind as well.
    rememberAnswer('shown');
    const isAllowed = await askForNotifications();
    // Comes after the await, so the app doesn't move on while the system's question is still open.
    goToConsent();
    // Both creators take the same argument, so one call serves either outcome. A refusal, for
    // example, picks the second one and is reported with the result "Denied" from "Onboarding".
    const Event = isAllowed ? PushNotificationPermissionGrantedEvent : PushNotificationPermissionDeniedEvent;
    analytics.trackEvent(Event('Onboarding'));
  };

  const postpone = () => {
    // Nothing was asked of the system on this path, so its one question is still to be had later.
    rememberAnswer('not_shown');
    analytics.trackEvent(PushNotificationPermissionNotAskedEvent('PushNotificationPermissionScreen'));
    goToConsent();
  };

  const color = colors.onNavigationBar;
  return (
    <ScrollView
      style={{ backgroundColor: colors.navigationBar }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
    >
      <Title2 accessibilityRole="header" style={[styles.text, { color }]}>
        {heading}
      </Title2>
      {image && <Illustration name={image} width={260} height={pictureHeight} />}
      <Body style={[styles.text, { color }]}>{text}</Body>
      <View style={styles.buttons}>
        <LightButton testID="allow-button" title={localize('BUTTON')('Allow')} onPress={allow} />
        <LightButton
          secondary
          testID="not-now-button"
          title={localize('BUTTON')('Not Now')}
          onPress={postpone}
        />
      </View>
    </ScrollView>
  );
}

/** The settings ask anew unless the system's question was "shown". */
function rememberAnswer(answer: 'shown' | 'not_shown'): void {
  // Nobody waits for the write, and its failure is dropped, so trouble with the storage can't hold
  // up the way to the consent screen.
  storeValue(NOTIFICATION_PERMISSION_KEY, answer).catch(ignore);
}

/**
 * The content grows to fill a tall window, which gives space-evenly some room to share out. When
 * the texts need more than the window has, the view scrolls and rowGap still keeps the parts 24
 * apart.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: 24, rowGap: 24 },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', marginHorizontal: 24 },
});
