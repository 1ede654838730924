/*
 * Lists the findings that are no longer open, and shows an empty view when there are none. The
 * record comes from the shared findings store, so the list follows changes made elsewhere.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useBackAction } from '@/ui/navigation/useBackAction';
import { Container } from '@/ui/screen/Container';
import { CardList } from '../../shared/CardList';
import { EmptyView } from '../../shared/EmptyView';
import { useScanResult } from '../findings';
import { isOpen } from '../scanRecord';
import { useScanBookkeeping } from '../useScanBookkeeping';
import { findingCards } from './issueCards';

const headingOf = (count: number) =>
  localize('LABEL')(
    { other: '{{count}} Ignored Issues', zero: '0 Issue Detected', one: '1 Ignored Issue' },
    { count },
  );

export function IgnoredIssuesScreen({ navigation, route }: ScreenProps<'IgnoredIssuesScreen'>) {
  // Undefined until the storage has answered; the blank container below covers that time.
  const record = useScanResult();
  useScanBookkeeping();
  // The issues screen, where it lies between, closes too.
  const backToScan = () => navigation.pop(route.params?.parentRouteName === 'ScanDevice' ? 1 : 2);
  // The back action and the empty view's button share one handler, so both lead to the same
  // screen.
  useBackAction(backToScan);

  if (!record) return <Container />;
  // The exact opposite of the filter on the issues screen, so a finding is listed on one of the
  // two.
  const cards = findingCards(record, (finding) => !isOpen(finding));
  return (
    <CardList
      heading={headingOf(cards.length)}
      cards={cards}
      empty={
        <EmptyView
          title={headingOf(0)}
          btnTitle={localize('BUTTON')('Back to Device Scan')}
          onActionPress={backToScan}
        />
      }
    />
  );
}
