import { localize } from '@/localization/localize';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface CloudUsage {
  used: number;
  total: number;
}

const describe = ({ used, total }: CloudUsage) =>
  `${formatBytesForSNCR(used)} ${localize('LABEL')('of')} ${formatBytesForSNCR(total)}`;

/** How full the cloud is; only the empty bar while that is unknown. */
export const Usage = ({ usage }: { usage?: CloudUsage }) => (
  <>
    {usage && <Body>{describe(usage)}</Body>}
    <ProgressBar
      percent={usage?.total ? Math.min((usage.used / usage.total) * 100, 100) : 0}
      borderRadius={15}
      // The dark theme's own track is white, and would read as a full cloud.
      style={{ height: 12, backgroundColor: useTheme().colors.disabledGrey }}
    />
  </>
);
