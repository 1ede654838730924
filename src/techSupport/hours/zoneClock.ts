const numeric = 'numeric';
const fields = { year: numeric, month: numeric, day: numeric, hour: numeric, minute: numeric } as const;

function formatIn(timeZone: string): Intl.DateTimeFormat {
  try {
    return new Intl.DateTimeFormat('en-US', { ...fields, timeZone });
  } catch (error) {
    // Older phones know India's zone by its former name only.
    if (timeZone === 'Asia/Kolkata') return formatIn('Asia/Calcutta');
    throw error;
  }
}

/**
 * The clocks of a time zone, to the minute. A reading is a date whose UTC fields are what they show. It needs only
 * plain date formats: libraries for zones ask more of `Intl` than phones have.
 */
export function zoneClock(timeZone: string) {
  const format = formatIn(timeZone);

  function readingAt(time: number): Date {
    const text = format.format(time);
    const [month = 0, day, year = 0, shown = 0, minute] = text.match(/\d+/g)?.map(Number) ?? [];
    // A phone that is set to 24 hours may show them so in every language.
    const hour = /[ap]m/i.test(text) ? (shown % 12) + (/pm/i.test(text) ? 12 : 0) : shown % 24;
    return new Date(Date.UTC(year, month - 1, day, hour, minute));
  }

  const offsetAt = (time: number) => readingAt(time).getTime() - (time - (time % 60_000));

  /** The second look is for the days on which the clocks change. */
  const timeOf = (reading: number): number => reading - offsetAt(reading - offsetAt(reading));

  return { readingAt, timeOf };
}
