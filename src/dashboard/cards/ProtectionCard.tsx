import { isValid } from 'date-fns/isValid';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';
import { InnerBox } from './InnerBox';

const ProtectionIcon = lineIcon(ShieldCheck);
const type = DashboardCardType.PROTECTION_CARD;

interface ProtectionCardProps extends DashboardCardProps {
  coverageDate?: string | null;
}

export function ProtectionCard({ coverageDate, onPress, ...texts }: ProtectionCardProps) {
  const { protectionIconColor } = useTheme().colors;
  const since = coverageDate ? new Date(coverageDate) : undefined;
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={() => onPress(type)}>
      <InnerBox icon={<ProtectionIcon width={28} height={28} fill={protectionIconColor} />}>
        <Subhead>{localize('TITLE')('Protection Plan')}</Subhead>
        {isValid(since) && since && (
          <>
            <Body1>{localize('LABEL')('Covered Since')}</Body1>
            <Body1>{localDate(since, { month: 'short', year: 'numeric' })}</Body1>
          </>
        )}
      </InnerBox>
    </CardFrame>
  );
}
