export const ScheduleType = { Daily: 'Daily', Weekly: 'Weekly', Monthly: 'Monthly', Never: 'Never' } as const;
export type ScheduleType = keyof typeof ScheduleType;

/** When Android backs up by itself, or when an iPhone reminds of it. Every type keeps all four fields of the time. */
export interface BackupSchedule {
  type: ScheduleType;
  time: {
    hour: number;
    minutes: number;
    /** The weekday's label, in the language in which it was chosen. */
    day: string;
    /** The day of the month, from 1 to 28. */
    date: number;
  };
}
