/*
 * Shows a drawing of the protection report in a dashboard card, and tracks a tap before passing it
 * on.
 */
import { StyleSheet, View } from 'react-native';
import { useAnalytics } from '@/services/analytics/analytics';
import { ProtectionReportTapped } from '@/services/analytics/campaignEvents';
import { ReportDrawing } from '../pictures/ReportDrawing';
import { DashboardCardType } from '../stack/dashboardCardType';
import { useDebounce } from '../stack/useDebounce';
import { CardFrame, type DashboardCardProps } from './CardFrame';

/**
 * The report stands in for the tools under their type, so the caller tells neither apart by it.
 */
const type = DashboardCardType.EXTRA_CARD;

export function ProtectionReportCard({ onPress, ...texts }: DashboardCardProps) {
  const analytics = useAnalytics();
  // Tracking and opening share one debounced action: a tap that is held back is neither counted
  // nor passed on.
  const open = useDebounce(() => {
    analytics.trackEvent(ProtectionReportTapped('Dashboard'));
    onPress(type);
  }, 4000);
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={open}>
      <View style={styles.report}>
        <ReportDrawing />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({ report: { marginTop: 12 } });
