import { type LegalItem, type LegalItemConsentStatus, LegalType } from '@/config/consentTypes';

/** What the screen shows for a document: a stored decision has its time, a choice of this visit has none. */
export type ConsentChoice = Omit<LegalItemConsentStatus, 'timestamp'> & { timestamp?: string };

const ofType = (type: LegalType, selection: readonly ConsentChoice[]) =>
  selection.find(({ item }) => item.type === type);

export const isLegalItemWithTypeSelected = (type: LegalType, selection: readonly ConsentChoice[]): boolean =>
  ofType(type, selection)?.isOn ?? false;

/** An accepted document stays accepted; the choice on user analytics is always open. */
export function canLegalTypeConsent(type: LegalType, selection: readonly ConsentChoice[]): boolean {
  const choice = ofType(type, selection);
  return type === LegalType.UserAnalytics || !(choice?.isOn && choice.timestamp);
}

/** The terms and the privacy notice have to be accepted, where they are listed. */
export const isAgreementComplete = (
  items: readonly LegalItem[],
  selection: readonly ConsentChoice[],
): boolean =>
  items.every(({ type }) => type === LegalType.UserAnalytics || isLegalItemWithTypeSelected(type, selection));

/**
 * One entry a document. What the user chose on the screen goes before what is stored, unless both say the same.
 * User analytics count as refused until chosen.
 */
export function mergeSelection(
  items: readonly LegalItem[],
  stored: readonly LegalItemConsentStatus[],
  choices: readonly ConsentChoice[],
): ConsentChoice[] {
  const undecided = items
    .filter(({ type }) => type === LegalType.UserAnalytics)
    .map((item) => ({ item, isOn: false }));
  const selection = new Map<LegalType, ConsentChoice>();
  for (const choice of [...undecided, ...stored, ...choices]) {
    const earlier = selection.get(choice.item.type);
    if (!earlier?.timestamp || earlier.isOn !== choice.isOn) selection.set(choice.item.type, choice);
  }
  return [...selection.values()];
}
