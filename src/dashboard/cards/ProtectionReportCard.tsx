import ChartColumn from 'lucide-react-native/icons/chart-column';
import { ProtectionReportTapped } from '../../app/links/campaignEvents';
import { useAnalytics } from '../../services/analytics/analytics';
import { lineIcon } from '../../ui/icons/icon';
import { useTheme } from '../../ui/theme/ThemeProvider';
import { DashboardCardType } from '../dashboardCardType';
import { UseDebounce } from '../UseDebounce';
import { CardFrame, type DashboardCardProps } from './CardFrame';

const ReportIcon = lineIcon(ChartColumn);
const type = DashboardCardType.EXTRA_CARD;

export function ProtectionReportCard({ onPress, ...texts }: DashboardCardProps) {
  const { primaryMain } = useTheme().colors;
  const analytics = useAnalytics();
  const open = UseDebounce(() => {
    analytics.trackEvent(ProtectionReportTapped('Dashboard'));
    onPress(type);
  }, 4000);
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={open}>
      <ReportIcon width={44} height={44} fill={primaryMain} style={{ marginTop: 12 }} />
    </CardFrame>
  );
}
