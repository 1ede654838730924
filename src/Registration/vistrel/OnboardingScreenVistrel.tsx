/*
 * Shows the steps of a visit to the store under a banner and sends the customer on to the consent
 * screen. The steps are a constant list, drawn in order and numbered by their position. Mounting
 * the screen reports the start of a trade-in, and the button passes along the name of the screen
 * that is to follow the consent.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConsentFlow } from '@/config/consentTypes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { TradeInFlowStartedEvent } from '@/TradeInAndDiagnostic/tradeInEvents';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Illustration } from '@/ui/illustrations/Illustration';
import { InstructionView } from '@/ui/screen/InstructionView';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body } from '@/ui/text/typography';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The order here is the order on the screen and gives the numbers: index 0 is shown as "1". The
 * title doubles as the React key, so no two steps may share one.
 */
const steps = [
  {
    title: title('Diagnose Phone Issues'),
    description: label(
      'Our store representative will guide you through some diagnostic tests to verify the issues.',
    ),
  },
  {
    title: title('File a Claim'),
    description: label('Our staff will file a claim for your Eligible Fault device on our portal.'),
  },
  {
    title: title('Return Device'),
    description: label(
      'Depending on your choice of replacement or repair, we will guide you through the return process.',
    ),
  },
];

/**
 * Width divided by height. A window 390 wide makes the banner 390 / 2.766, or about 141, high, so
 * the picture spans the window and keeps its proportions.
 */
const bannerRatio = 2.766;

/** What a customer's visit to the store consists of. */
export function OnboardingScreenVistrel() {
  const navigation = useAppNavigation();
  const { width } = useDimensions().window;
  const { bottom } = useSafeAreaInsets();
  // The empty list reports the event once for each mount and not at every render. React takes what
  // an effect returns for its clean-up, so trackEvent, whose result is returned here, must give
  // back nothing or a function.
  useEffect(() => analytics.trackEvent(TradeInFlowStartedEvent('Onboarding')), []);

  // The next screen is handed over as data: the consent screen gets the name of the form that asks
  // for the customer's numbers, so this screen needn't be returned to.
  const goToConsent = () =>
    navigation.navigate('ConsentScreen', {
      consentFlow: ConsentFlow.new,
      parentRouteName: 'OnboardingScreenVistrel',
      followUpScreen: 'GettingStartedScreen',
    });

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
      <View>
        <Illustration name="vistrelBanner" width={width} height={width / bannerRatio} />
        {steps.map((step, index) => (
          <InstructionView key={step.title} serialNo={String(index + 1)} {...step} />
        ))}
        <Body style={styles.note}>
          {label(
            'You must be in an authorised store with a representative that can assist with these actions.',
          )}
        </Body>
      </View>
      <DarkButton title={localize('BUTTON')('Continue')} onPress={goToConsent} style={styles.button} />
    </ScrollView>
  );
}

/**
 * In a tall window, flexGrow and space-between push the button to the bottom edge. When the steps
 * need more room than the window has, the button follows them and is reached by scrolling.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  note: { fontStyle: 'italic', margin: 16 },
  button: { width: '80%', alignSelf: 'center' },
});
