/*
 * Lays out the dashboard from its props alone: notification cards on top, the plan cards in a
 * Section below them, then an indicator or an error, depending on the loading state. It keeps no
 * state of its own, so the tests can draw it with content they choose.
 */
import { StyleSheet } from 'react-native';
import type { FeatureLoading } from '@/services/features/useFeatureLoading';
import { NotificationCard } from '@/ui/cards/NotificationCard';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Container } from '@/ui/screen/Container';
import { ErrorView } from '@/ui/screen/ErrorView';
import type { FabWidgetProps } from '@/ui/screen/supportButton';
import { PlanCard } from '../plan/PlanCard';
import { Section } from './Section';
import type { HomeDashboardContent } from './useScreenContent';

interface DashboardViewProps extends HomeDashboardContent {
  loading: FeatureLoading;
  fabRef: FabWidgetProps['ref'];
}

/**
 * Cards and loading state don't depend on each other: cards that are there stay while features
 * load or after that failed, and “Loaded” adds nothing below them. In a notification card,
 * surtitle is renamed to headerText, and style comes after the spread, so a card can't replace the
 * margins set here.
 */
export function DashboardView({
  notificationCards,
  planCards,
  planSectionHeader,
  loading,
  fabRef,
}: DashboardViewProps) {
  return (
    <Container location="Dashboard" fabRef={fabRef} contentContainerStyle={styles.content}>
      {notificationCards.map(({ surtitle, ...card }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two offers are alike but for what they open
        <NotificationCard key={index} headerText={surtitle} {...card} style={styles.notification} />
      ))}
      <Section title={planSectionHeader} cards={planCards} Card={PlanCard} cardContainerStyle={styles.plan} />
      {loading.state === 'Loading' && <BusyIndicator style={styles.waiting} />}
      {loading.state === 'Error' && <ErrorView retryAction={loading.retry} />}
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 20 },
  notification: { marginHorizontal: 16, marginVertical: 8 },
  plan: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 12 },
  waiting: { marginTop: 160 },
});
