/*
 * Lets the user pick a time of day with the system's picker. Android shows the time as text that
 * opens a dialog; elsewhere the picker itself stands in the page. Both take their value and
 * handler from pickerOf, and a choice leaves only through onChangeTime, so the parent has to pass
 * the new time back in.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet, Text } from 'react-native';
import { uses24HourClock } from '../deviceLocale';
import { isAndroid } from '../operatingSystem';
import type { TimePickerProps } from '.';

/**
 * The picker wants a full date, so the time is set on today's: 21 and 5 give today at 21:05.
 */
const pickerOf = ({ hour, minutes, onChangeTime }: TimePickerProps) => ({
  mode: 'time' as const,
  value: new Date(new Date().setHours(hour, minutes)),
  // An event without a date reports nothing.
  onValueChange: (_: unknown, date?: Date) => date && onChangeTime(date.getHours(), date.getMinutes()),
});

export const SystemTimePicker = (props: TimePickerProps) =>
  isAndroid ? (
    <TimePickerAndroid {...props} />
  ) : (
    <DateTimePicker
      {...pickerOf(props)}
      accessibilityLabel={props.accessibilityLabel}
      style={styles.inline}
    />
  );

/** Android has only a dialog, which a press on the time opens. */
function TimePickerAndroid(props: TimePickerProps) {
  const { accessibilityLabel, color } = props;
  const picker = pickerOf(props);
  // Text and dialog share this one answer, so that both show the same kind of clock.
  const is24Hour = uses24HourClock();
  const text = new Intl.DateTimeFormat(undefined, {
    hour: 'numeric',
    minute: '2-digit',
    hour12: !is24Hour,
  }).format(picker.value);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${accessibilityLabel}, ${text}`}
      onPress={() => DateTimePickerAndroid.open({ ...picker, is24Hour })}
    >
      <Text style={[styles.time, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ inline: { width: 145 }, time: { fontSize: 32, padding: 12 } });
