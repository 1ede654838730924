import { useEffect, useRef, useState } from 'react';
import { useThrottle } from '@/services/helpers/useThrottle';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { type AddressSuggestion, addressAutocompleteSearch } from './addressLookup';

const FEWEST_CHARACTERS = 3;
/** Between the starts of two searches, in milliseconds. */
const PAUSE = 1000;

/** Addresses to choose from while one is typed. */
export function useSuggestions(customerToken: string) {
  // A new record for each try, also of the same text.
  const [search, setSearch] = useState<{ text: string }>();
  const [suggestions, setSuggestions] = useState<readonly AddressSuggestion[]>([]);
  const answers = useRef(new Map<string, readonly AddressSuggestion[]>());
  const throttle = useThrottle();

  useEffect(() => {
    if (!search) return setSuggestions([]);
    const { text } = search;
    const find = async () => {
      const found = answers.current.get(text) ?? (await addressAutocompleteSearch(text, customerToken));
      if (found) answers.current.set(text, found);
      return found ?? [];
    };
    return whenAnswered(find(), setSuggestions);
  }, [search, customerToken]);

  return {
    suggestions,
    searchFor: (text: string) =>
      throttle(() => text.length >= FEWEST_CHARACTERS && setSearch({ text }), PAUSE),
    clear: () => setSearch(undefined),
  };
}
