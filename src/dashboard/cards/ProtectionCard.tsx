/*
 * Shows the protection plan and, if known, the month since which it covers the user. The date may
 * arrive after the first drawing, so blank lines hold its place and the card keeps its height.
 */
import { isValid } from 'date-fns/isValid';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { useState } from 'react';
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { useProtectionLoading } from '@/services/protection/protectionInfo';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';
import { InnerBox } from './InnerBox';

const ProtectionIcon = lineIcon(ShieldCheck);
const type = DashboardCardType.PROTECTION_CARD;
const oneLine = ' ';
const twoLines = ' \n ';

interface ProtectionCardProps extends DashboardCardProps {
  coverageDate?: string | null;
}

export function ProtectionCard({ coverageDate, onPress, ...texts }: ProtectionCardProps) {
  const { protectionIconColor } = useTheme().colors;
  // Null and unparsable dates both end as no date: the first skips the parsing, the second fails
  // isValid.
  const date = coverageDate ? new Date(coverageDate) : undefined;
  const since = isValid(date) ? date : undefined;
  // A date that comes late must not push down the cards below: there is room for it, which stays if there is none.
  const isDateUnknown = useProtectionLoading().state === 'Loading';
  // Only the first render's value counts: a card mounted while loading keeps the room for good,
  // one mounted later never reserves any.
  const [keepsRoom] = useState(isDateUnknown);
  // The box has three lines in each case: title and two blanks while loading, blank, title and
  // blank without a date, title, label and month with one.
  const isRoomFree = keepsRoom && !since;
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={() => onPress(type)}>
      <InnerBox icon={<ProtectionIcon width={28} height={28} fill={protectionIconColor} />}>
        {isRoomFree && !isDateUnknown && <Body1>{oneLine}</Body1>}
        <Subhead>{localize('TITLE')('Protection Plan')}</Subhead>
        {isRoomFree && <Body1>{isDateUnknown ? twoLines : oneLine}</Body1>}
        {since && (
          <>
            <Body1>{localize('LABEL')('Covered Since')}</Body1>
            <Body1>{localDate(since, { month: 'short', year: 'numeric' })}</Body1>
          </>
        )}
      </InnerBox>
    </CardFrame>
  );
}
