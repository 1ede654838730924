/*
 * Scrolls through a heading, an offer to book a setup session and the live help card. The booking
 * card depends on the tenant's features, and pressing its button opens TechSupportWebView with the
 * address found there.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Body1, Title2 } from '@/ui/text/typography';
import { LiveTechSupportCard } from '../LiveTechSupportCard';
import { CalendarClockIcon } from '../offer/icons';
import { ScheduleSmartDeviceSetupAppointmentTapped } from '../supportEvents';
import { TechSupportCardView } from './TechSupportCardView';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The bottom padding grows with the safe area: an inset of 34 gives 66, which keeps the last card
 * clear of the system's own controls.
 */
export const TechSupportScreen = () => (
  <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 32 + useSafeAreaInsets().bottom }]}>
    <Title2 accessibilityRole="header">{title('Get live help from our experts')}</Title2>
    <Body1 style={styles.subtitle}>{label('Choose the support option that works best for you.')}</Body1>
    <ScheduleSessionView />
    <LiveTechSupportCard />
  </ScrollView>
);

function ScheduleSessionView() {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const appointmentUrl = useFeatures().techSupportFeature?.appointmentUrl;
  // Comes after the hooks, which must run in the same order on every render. An empty address
  // hides the card just as a missing one does.
  if (!appointmentUrl) return null;
  return (
    <TechSupportCardView
      style={styles.schedule}
      title={title('Schedule a live setup session')}
      description={label('Our tech analyst will call you at your chosen time to help set up your device.')}
      icon={CalendarClockIcon}
      buttonText={label('Schedule a session')}
      disabled
      onPress={() => {
        analytics.trackEvent(ScheduleSmartDeviceSetupAppointmentTapped());
        // The address travels as a route parameter, so the web page screen needs no features of
        // its own.
        navigation.navigate('TechSupportWebView', { appointmentUrl });
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 32, paddingHorizontal: 16 },
  subtitle: { marginTop: 8, marginBottom: 32 },
  schedule: { marginBottom: 24 },
});
