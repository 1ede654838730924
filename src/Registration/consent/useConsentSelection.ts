/*
 * Keeps the stored consents and the choices of this visit in separate states and derives the
 * selection from both through mergeSelection at each render. With `restores`, the stored ones are
 * read again when the screen gains focus, which leaves the choices untouched.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { LegalItem, LegalItemConsentStatus } from '@/config/consentTypes';
import { persistence } from '@/services/consent/consentPersistence';
import { type ConsentChoice, mergeSelection } from './consentSelection';

/** What is chosen for each document. With `restores`, decisions of earlier visits show again. */
export function useConsentSelection(legalItems: readonly LegalItem[], restores: boolean) {
  const [stored, setStored] = useState<readonly LegalItemConsentStatus[]>([]);
  const [choices, setChoices] = useState<readonly ConsentChoice[]>([]);

  useFocusEffect(
    useCallback(() => {
      if (!restores) return;
      persistence.getConsent().then(
        (consents) => consents && setStored(consents),
        () => console.error('Unable to fetch consents from local storage'),
      );
    }, [restores]),
  );

  // An earlier choice of the same type is dropped first, so terms on and then off leaves one
  // entry, the off one.
  const handleLegalSelection = (isOn: boolean, item: LegalItem) =>
    setChoices((earlier) => [...earlier.filter((choice) => choice.item.type !== item.type), { item, isOn }]);

  return { selection: mergeSelection(legalItems, stored, choices), handleLegalSelection };
}
