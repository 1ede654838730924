import { useEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent, TextInputProps } from 'react-native';

type Convert = (text: string) => string;

/** Phones tell it with the text; in a browser the field knows it. */
const caretIn = ({ nativeEvent, target }: TextInputChangeEvent): number | undefined =>
  nativeEvent.selection?.end ?? (target as unknown as { selectionEnd?: number }).selectionEnd;

/** The first place in a text that has so many characters of its value before it. */
function placeAfter(count: number, text: string, parse: Convert): number {
  let place = 0;
  while (place < text.length && parse(text.slice(0, place)).length < count) place += 1;
  return place;
}

/**
 * For a field whose text is grouped anew at each key: the caret stays where the user types. At a group's edge there is
 * nothing to delete but the blank, so the character before it goes.
 */
export function useSteadyCaret(
  value: string,
  { format, parse }: { format: Convert; parse: Convert },
  onChangeValue: (value: string) => void,
): Pick<TextInputProps, 'selection' | 'onChange' | 'onChangeText'> {
  const caret = useRef<number>(undefined);
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  // It is put in its place once; where it goes from there is the user's.
  useEffect(() => {
    if (selection) setSelection(undefined);
  }, [selection]);

  function onChangeText(text: string) {
    const typedAt = caret.current ?? text.length;
    caret.current = undefined;
    let before = parse(text.slice(0, typedAt));
    const after = parse(text.slice(typedAt));
    const shown = format(value);
    const isOnlyBlankDeleted =
      text === shown.slice(0, typedAt) + shown.slice(typedAt + 1) && before + after === value;
    if (isOnlyBlankDeleted) before = before.slice(0, -1);
    const changed = before + after;
    onChangeValue(changed);
    const place = placeAfter(before.length, format(changed), parse);
    const put = () => setSelection({ start: place, end: place });
    // A browser takes back what changes nothing only after this event, and moves the caret then.
    if (changed === value) queueMicrotask(put);
    else put();
  }

  return {
    selection,
    onChange: (event) => {
      caret.current = caretIn(event);
    },
    onChangeText,
  };
}
