/*
 * Stands in for the system's time picker with a browser input when the phone is drawn, and with a
 * TextInput when it is not. Both send their text through report.
 */
import { createElement } from 'react';
import { TextInput } from 'react-native';
import { isDrawn } from '../phone/draw';
import type { TimePickerProps } from '.';

const look = {
  font: '28px system-ui',
  padding: '8px 16px',
  border: '1px solid',
  borderRadius: 12,
  background: 'none',
};

/** The browser's own field for a time; in a test, one that takes "21:05". */
export function SystemTimePicker({
  hour,
  minutes,
  onChangeTime,
  accessibilityLabel,
  color,
}: TimePickerProps) {
  // A time input needs two digits in each part: 9 and 5 give "09:05". It is only the starting
  // text, and later props do not replace it.
  const defaultValue = [hour, minutes].map((part) => String(part).padStart(2, '0')).join(':');
  const field = { 'aria-label': accessibilityLabel, defaultValue };
  function report(text: string): void {
    // Half-typed or cleared text is passed over; "21:05" reports 21 and 5.
    if (/^\d\d:\d\d$/.test(text)) onChangeTime(Number(text.slice(0, 2)), Number(text.slice(3)));
  }
  if (!isDrawn) return <TextInput {...field} onChangeText={report} />;
  const onChange = ({ target }: { target: { value: string } }) => report(target.value);
  return createElement('input', {
    ...field,
    type: 'time',
    required: true,
    style: { ...look, color },
    onChange,
  });
}
