import { useRef, useState } from 'react';
import { useThrottle } from '@/services/helpers/useThrottle';
import { type AddressSuggestion, addressAutocompleteSearch } from './addressLookup';
import { useLatest } from './useLatest';

const FEWEST_CHARACTERS = 3;
/** Between the starts of two searches, in milliseconds. */
const PAUSE = 1000;

/** Addresses to choose from while one is typed. */
export function useSuggestions(customerToken: string) {
  const [suggestions, setSuggestions] = useState<readonly AddressSuggestion[]>([]);
  const answers = useRef(new Map<string, readonly AddressSuggestion[]>());
  const throttle = useThrottle();
  const begin = useLatest();

  const search = async (text: string) => {
    if (text.length < FEWEST_CHARACTERS) return;
    const isLatest = begin();
    const found = answers.current.get(text) ?? (await addressAutocompleteSearch(text, customerToken));
    if (found) answers.current.set(text, found);
    if (isLatest()) setSuggestions(found ?? []);
  };

  return {
    suggestions,
    searchFor: (text: string) => throttle(() => void search(text), PAUSE),
    clear() {
      begin();
      setSuggestions([]);
    },
  };
}
