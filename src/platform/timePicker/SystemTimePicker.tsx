import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Pressable, StyleSheet, Text } from 'react-native';
import { uses24HourClock } from '../deviceLocale';
import { isAndroid } from '../operatingSystem';
import type { TimePickerProps } from '.';

/** An iPhone's picker stands in the screen; Android has only a dialog, which a press on the time opens. */
export function SystemTimePicker({
  hour,
  minutes,
  onChangeTime,
  accessibilityLabel,
  color,
}: TimePickerProps) {
  const value = new Date(new Date().setHours(hour, minutes));
  const picker = {
    mode: 'time' as const,
    value,
    onValueChange: (_: unknown, date?: Date) => date && onChangeTime(date.getHours(), date.getMinutes()),
  };
  if (!isAndroid)
    return <DateTimePicker {...picker} accessibilityLabel={accessibilityLabel} style={styles.inline} />;

  const is24Hour = uses24HourClock();
  const text = new Intl.DateTimeFormat(undefined, {
    hour: 'numeric',
    minute: '2-digit',
    hour12: !is24Hour,
  }).format(value);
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
