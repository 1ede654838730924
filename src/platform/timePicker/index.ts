export interface TimePickerProps {
  hour: number;
  minutes: number;
  onChangeTime: (hour: number, minutes: number) => void;
  accessibilityLabel: string;
  /** Of the time's text, where the system leaves that to the app. */
  color: string;
}

export { SystemTimePicker } from './SystemTimePicker';
