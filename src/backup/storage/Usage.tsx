import { localize } from '@/localization/localize';
import { UsageBar } from '@/ui/loading/UsageBar';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Body } from '@/ui/text/typography';
import type { CloudUsage } from '../sdkEvents';

const describe = ({ used, total }: CloudUsage) =>
  `${formatBytesForSNCR(used)} ${localize('LABEL')('of')} ${formatBytesForSNCR(total)}`;

/** How full the cloud is; only the empty bar while that is unknown. */
export const Usage = ({ usage }: { usage?: CloudUsage }) => (
  <>
    {usage && <Body>{describe(usage)}</Body>}
    <UsageBar used={usage?.used ?? 0} total={usage?.total ?? 0} style={{ height: 12 }} />
  </>
);
