/*
 * Plays single edits on a grouped number and checks the reported value and the caret. In the
 * cases, "|" marks the caret after the edit and where it should end up.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { TextInputChangeEvent } from 'react-native';
import { formatImei, parseImei } from './imei/imei';
import { useSteadyCaret } from './useSteadyCaret';

test.each([
  ['a digit', '12 9|345678', '12 9|34567 8'],
  ['a digit that fills a group', '127| 345678', '12 7|34567 8'],
  ['the deletion of a digit', '12 |45678', '12| 45678'],
  ['the deletion of a blank, which takes the digit before it', '12|345678', '1|3 45678'],
  ['a letter', '12 3x|45678', '12 3|45678'],
  ['the same number, pasted over itself', '12345678|', '12 345678|'],
])('the caret stays behind %s', async (_, typed, shown) => {
  // Collects the caret from each render that sets one; a single entry proves that it is placed
  // once and then released.
  const places: number[] = [];
  const change = jest.fn();
  const { result } = await renderHook(() => {
    const field = useSteadyCaret('12345678', { format: formatImei, parse: parseImei }, change);
    if (field.selection) places.push(field.selection.start);
    return field;
  });
  const [end, text] = [typed.indexOf('|'), typed.replace('|', '')];
  await act(async () => {
    // The change event comes before the text, because the hook remembers the caret from the first
    // and uses it in the second.
    const event = { nativeEvent: { text, selection: { start: end, end } } };
    result.current.onChange?.(event as TextInputChangeEvent);
    result.current.onChangeText?.(text);
  });
  expect(change).toHaveBeenCalledWith(parseImei(shown));
  expect(places).toEqual([shown.indexOf('|')]);
  expect(result.current.selection).toBeUndefined();
});
