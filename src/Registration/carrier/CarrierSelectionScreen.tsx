/*
 * Lists the carriers a user can choose from, and stores, reports and passes on the choice. While
 * the install is missing or taken back, each focus of the screen first sets the stored carrier to
 * 'default', so a choice made earlier is dropped when the user returns. A press then stores the
 * chosen key, tracks it and opens the welcome screen with that carrier's configuration.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isTakenBack } from '@/services/account/appInstallForSignIn';
import { useAppInstall } from '@/services/account/useAppInstall';
import { useAnalytics } from '@/services/analytics/analytics';
import { setCarrierId } from '@/services/carrier';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Title2, Title3Emphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CarrierCard } from './CarrierCard';
import { CarrierSelectedEvent } from './carrierEvents';
import { InviteLinkCard } from './InviteLinkCard';
import { PillButton } from './PillButton';

interface CarrierSelectionScreenProps {
  /**
   * Has to keep its identity between renders: it is a dependency of the focus effect, and a new
   * function each time would set 'default' again while the screen is in focus.
   */
  setCarrierSelection?: (key: string) => Promise<void>;
}

/** The first question of a first run: which partner the user comes from. */
export function CarrierSelectionScreen({ setCarrierSelection = setCarrierId }: CarrierSelectionScreenProps) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const install = useAppInstall();
  const { carriers, inviteCodeRegistration } = whiteLabelConfiguration;

  // A choice counts only while the user goes forward from here. That of a registered install is its partner.
  useFocusEffect(
    useCallback(() => {
      // Runs on focus, and again if the install changes meanwhile. Without useCallback it would
      // run after every render.
      if (!install || isTakenBack(install.id)) setCarrierSelection('default').catch(ignore);
    }, [install, setCarrierSelection]),
  );

  // A layout effect, so the header has its button, or none, before the screen is painted.
  useLayoutEffect(() => {
    const skip = () => (
      <PillButton navigation={navigation} location="WelcomeScreen" text={localize('BUTTON')('Skip')} />
    );
    navigation.setOptions({
      headerRight: whiteLabelConfiguration.allowSkipCarrierSelection ? skip : undefined,
    });
  }, [navigation]);

  // Doesn't wait for the choice to be stored, and goes on even if storing fails. The welcome
  // screen gets the configuration as a parameter, so it needn't read the stored key for it.
  const choose = (key: string) => {
    setCarrierSelection(key).catch(ignore);
    analytics.trackEvent(CarrierSelectedEvent(key));
    navigation.navigate('WelcomeScreen', { carrier: carriers[key] });
  };

  // Only an explicit false hides a carrier; one without the setting is shown. 'default' stands for
  // no choice, so it isn't offered.
  const offered = Object.entries(carriers).filter(
    ([key, { visible }]) => key !== 'default' && visible !== false,
  );
  // The bottom inset is added to the fixed space: an inset of 34 gives 200, so the last cards can
  // be scrolled further up.
  return (
    <ScrollView
      accessible={false}
      style={{ backgroundColor: colors.navigationBar }}
      contentContainerStyle={[styles.content, { paddingBottom: 166 + bottom }]}
    >
      <Title2 accessibilityRole="header" style={[styles.heading, { color: colors.white }]}>
        {greeting()}
      </Title2>
      <Title3Emphasized accessibilityRole="header" style={[styles.question, { color: colors.white }]}>
        {localize('LABEL')('Who referred you?')}
      </Title3Emphasized>
      <View style={styles.cards}>
        {offered.map(([key, carrier]) => (
          <CarrierCard key={key} carrierKey={key} carrier={carrier} onPress={() => choose(key)} />
        ))}
        {inviteCodeRegistration && <InviteLinkCard />}
      </View>
    </ScrollView>
  );
}

/**
 * Prefers the short name, and takes the full one where the short one is missing or empty. The
 * whole configuration is passed along, as its property names match the placeholders in both texts.
 */
const greeting = () =>
  localize('LABEL')(
    whiteLabelConfiguration.whiteLabelShortName
      ? 'Hi there, welcome to {{whiteLabelShortName}}!'
      : 'Hi there, welcome to {{whiteLabelName}}!',
    whiteLabelConfiguration,
  );

/**
 * Cards wrap into rows that are 14 apart; a last card without a neighbour stands on the left.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8 },
  heading: { textAlign: 'center', marginHorizontal: 32 },
  question: { textAlign: 'center', marginTop: 8, marginBottom: 24 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
});
