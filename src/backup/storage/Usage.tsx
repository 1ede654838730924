import { localize } from '@/localization/localize';
import type { Amount } from '@/platform/backupSdk';
import { UsageBar } from '@/ui/loading/UsageBar';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Body } from '@/ui/text/typography';
import { amountOf } from '../sdkEvents';

export interface CloudUsage {
  used: number;
  total: number;
}

/** Nothing while the SDK doesn't know the cloud's size, which it tells as a negative one. */
export const usageOf = (used: Amount, total: Amount): CloudUsage | undefined =>
  Number(total) < 0 ? undefined : { used: Math.trunc(amountOf(used)), total: Math.trunc(amountOf(total)) };

const describe = ({ used, total }: CloudUsage) =>
  `${formatBytesForSNCR(used)} ${localize('LABEL')('of')} ${formatBytesForSNCR(total)}`;

/** How full the cloud is; only the empty bar while that is unknown. */
export const Usage = ({ usage }: { usage?: CloudUsage }) => (
  <>
    {usage && <Body>{describe(usage)}</Body>}
    <UsageBar used={usage?.used ?? 0} total={usage?.total ?? 0} style={{ height: 12 }} />
  </>
);
