// @system android
import type { BackupSchedule, ScheduleType } from '@/config/backupSchedule';
import { storageKeys } from '@/config/storageKeys';
import * as localDates from '@/localization/localDate';
import { BackupConfigPersistence as persistence } from '@/services/storage/backupConfigPersistence';
import { storeValue } from '@/services/storage/storedValues';
import '@/testing/app';
import { formatDate, getAutoBackupScheduleDescription } from './scheduleTexts';
import * as timeTexts from './timeTexts';

/**
 * `on` fills both the weekday and the date. 'Tuesday' gives the day 'Tuesday' and, as it isn't a
 * number, the date 1; 17 gives the date 17 and the day '17'.
 */
const schedule = (
  type: ScheduleType,
  hour: number,
  minutes: number,
  on: string | number = 1,
): BackupSchedule => ({
  type,
  time: { hour, minutes, day: String(on), date: Number(on) || 1 },
});

describe('on Tuesday, the 15th of December, at ten in the evening', () => {
  // Months count from 0, so 11 is December. The 30 seconds show that a schedule for the current
  // minute, 22:00, already counts as passed.
  beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 11, 15, 22, 0, 30) }));

  // The cases sit at the borders: a minute ahead or just passed, the same weekday earlier and
  // later, a day in another language, and an unknown day, which lands on Sunday the 20th. The 17th
  // at 7:00 is one full day away and gets its weekday; the 19th is three full days away and gets
  // its date.
  test.each([
    [schedule('Daily', 22, 1), 'Today at 10:01 PM'],
    [schedule('Daily', 22, 0), 'Tomorrow at 10:00 PM'],
    [schedule('Daily', 0, 5), 'Tomorrow at 12:05 AM'],
    [schedule('Weekly', 23, 0, 'Tuesday'), 'Today at 11:00 PM'],
    [schedule('Weekly', 12, 0, 'Tuesday'), '12/22/26 at 12:00 PM'],
    [schedule('Weekly', 8, 0, 'Wednesday'), 'Tomorrow at 8:00 AM'],
    [schedule('Weekly', 9, 30, 'Thursday'), '12/17/26 at 9:30 AM'],
    [schedule('Weekly', 9, 30, 'Miércoles'), 'Tomorrow at 9:30 AM'],
    [schedule('Weekly', 9, 30, 'Someday'), '12/20/26 at 9:30 AM'],
    [schedule('Monthly', 7, 0, 17), 'Thursday at 7:00 AM'],
    [schedule('Monthly', 7, 0, 19), '12/19/26 at 7:00 AM'],
    [schedule('Monthly', 21, 0, 15), '01/15/27 at 9:00 PM'],
    [schedule('Never', 21, 0), 'none'],
  ])('%j is next "%s"', async (given, text) => {
    expect(await formatDate(given, 'none')).toBe(text);
  });

  test('a 24-hour clock changes the next time, but the description only in other languages', async () => {
    jest.spyOn(timeTexts, 'is24HourClock').mockResolvedValue(true);
    await persistence.setSchedule(schedule('Daily', 21, 5));
    expect(await formatDate(await persistence.getSchedule(), '')).toBe('Tomorrow at 21:05');
    expect(await getAutoBackupScheduleDescription(persistence)).toBe('Daily at 9:05 pm');
    // Only the language changes here; the clock is still mocked as a 24-hour one.
    jest.replaceProperty(localDates, 'formattingTag', 'de-DE');
    expect(await getAutoBackupScheduleDescription(persistence)).toBe('Daily at 21:05');
  });
});

// Three stored forms are accepted: a bare date, a date as JSON text, and an object. The first two
// say nothing of a partial backup, which reads as false.
test.each([
  ['2024-03-07T10:00:00Z', false],
  ['"2024-03-07T10:00:00Z"', false],
  ['{"dateTime":"2024-03-07T10:00:00Z","isPartialBackup":true}', true],
])('the last backup is read from %s', async (stored, isPartialBackup) => {
  await storeValue(storageKeys.lastBackup, stored);
  expect(await persistence.getLastBackupState()).toEqual({
    dateTime: '2024-03-07T10:00:00Z',
    isPartialBackup,
  });
});
