/*
 * Connects a document with the shared selection and passes the result to its row. Both lookups go
 * by the document's type, so a type should be listed once.
 */
import type { LegalItem } from '@/config/consentTypes';
import { localisedLegalTypeName } from '@/services/consent/legalDocuments';
import { type ConsentChoice, canLegalTypeConsent, isLegalItemWithTypeSelected } from './consentSelection';
import { LegalButton } from './LegalButton';

interface LegalButtonFactoryProps {
  item: LegalItem;
  index: number;
  total: number;
  selection: readonly ConsentChoice[];
  onSelect: (isOn: boolean, item: LegalItem) => void;
  onOpen: (item: LegalItem) => void;
}

/** The row of one document, as the selection has it. */
export function LegalButtonFactory({
  item,
  index,
  total,
  selection,
  onSelect,
  onOpen,
}: LegalButtonFactoryProps) {
  const legalType = item.type;
  // Terms accepted with a stored time come out ticked and locked; ticked on this visit, without a
  // time, they can still be unticked.
  return (
    <LegalButton
      testID={`consent-button-${index}`}
      index={index}
      total={total}
      text={localisedLegalTypeName(legalType)}
      agreedTo={isLegalItemWithTypeSelected(legalType, selection)}
      canAgreeTo={canLegalTypeConsent(legalType, selection)}
      setAgreedTo={(isOn) => onSelect(isOn, item)}
      onOpen={() => onOpen(item)}
    />
  );
}
