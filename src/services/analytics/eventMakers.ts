import type { AnalyticsEvent } from './events';

/** For an event that tells only its name. */
export const plainEvent = (name: string) => (): AnalyticsEvent => ({ name });

/** For an event that tells one value, under `key`. */
export const eventWith =
  (name: string, key: string) =>
  (value: string): AnalyticsEvent => ({ name, extras: { [key]: value } });
