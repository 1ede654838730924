/*
 * Chooses the pickers that appear for a backup schedule and turns their answers into partial
 * changes of its time. A weekly schedule adds a wheel of weekdays, a monthly one a wheel of dates,
 * and every type but Never has the system's time picker. Nothing is stored here: each picker
 * reports just the fields it owns, and the parent merges them into the schedule that it passes
 * back down.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { type BackupSchedule, ScheduleType } from '@/config/backupSchedule';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { SystemTimePicker } from '@/platform/timePicker';
import { Subhead } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { allDate, allDays, weekdayOf } from '../schedule';
import { Picker } from './Picker';

const title = localize('TITLE');
const dateTitle = title('Backup Reminder Date');
const timeTitle = isIOS ? title('Backup Reminder Time') : title('Scheduled Backup Time');

interface ScheduleTimeProps {
  schedule: BackupSchedule;
  onChangeScheduleTime: (changed: Partial<BackupSchedule['time']>) => void;
}

/** The pickers that the schedule's type needs. */
export const ScheduleTimeContainer = ({
  schedule: { type, time },
  onChangeScheduleTime,
}: ScheduleTimeProps) => (
  <>
    {type === ScheduleType.Weekly && (
      <DayPicker day={time.day} onChangeDay={(day) => onChangeScheduleTime({ day })} />
    )}
    {type === ScheduleType.Monthly && (
      <DatePicker date={time.date} onChangeDate={(date) => onChangeScheduleTime({ date })} />
    )}
    {type !== ScheduleType.Never && (
      <TimePicker {...time} onChangeTime={(hour, minutes) => onChangeScheduleTime({ hour, minutes })} />
    )}
  </>
);

/**
 * The stored day may be in another language than the labels, so `weekdayOf` finds its row. A pick
 * passes on the label as shown, in the language now in use.
 */
const DayPicker = ({ day, onChangeDay }: { day: string; onChangeDay: (day: string) => void }) => (
  <Wheel items={allDays} index={weekdayOf(day)} onChange={onChangeDay} />
);

/**
 * Dates count from 1 and rows from 0: date 15 starts at index 14, and picking the row "15" gives
 * back the number 15.
 */
const DatePicker = ({ date, onChangeDate }: { date: number; onChangeDate: (date: number) => void }) => (
  <Wheel items={allDate} index={date - 1} onChange={(item) => onChangeDate(Number(item))} />
);

/**
 * `index` matters only when the wheel mounts, as `Picker` keeps its own position from then on. A
 * switch between weekly and monthly mounts a new wheel, which then starts at its own index.
 */
const Wheel = ({
  items,
  index,
  onChange,
}: {
  items: string[];
  index: number;
  onChange: (item: string) => void;
}) => (
  <PickerContainer title={dateTitle}>
    <Picker
      dataSource={items}
      selectedIndex={index}
      itemWidth={120}
      accessibilityLabel={dateTitle}
      onValueChange={onChange}
    />
  </PickerContainer>
);

/**
 * The hour and minutes are reported together, so a change of either replaces both in the schedule.
 */
function TimePicker(props: {
  hour: number;
  minutes: number;
  onChangeTime: (hour: number, minutes: number) => void;
}) {
  const { defaultTextColor } = useTheme().colors;
  return (
    <PickerContainer title={timeTitle}>
      <SystemTimePicker {...props} accessibilityLabel={timeTitle} color={defaultTextColor} />
    </PickerContainer>
  );
}

const PickerContainer = (props: PropsWithChildren<{ title: string }>) => (
  <View style={{ alignItems: 'center' }}>
    <SubHeader accessibilityRole="header">{props.title}</SubHeader>
    {props.children}
  </View>
);

const SubHeader = styled(Subhead, { alignSelf: 'stretch', margin: 16, marginBottom: 8 });
