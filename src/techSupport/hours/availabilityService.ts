import { AVAILABILITY_SERVICE_URL } from '@/config/environment';
import { getFeatures } from '@/services/features/features';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';

export interface TimeOfDay {
  hour: number;
  minute: number;
  second: number;
}

/** Days count from Sunday, 0. */
export interface WeeklyRange {
  startDay: number;
  startTime: TimeOfDay;
  endDay: number;
  endTime: TimeOfDay;
}

export interface HoursConfiguration {
  timeZone: string;
  ranges: WeeklyRange[];
}

async function request<Answer>(path: string): Promise<Answer> {
  const key = (await getFeatures()).techSupportFeature?.quenbySupportApiKey;
  const response = await fetch(`${AVAILABILITY_SERVICE_URL}/${path}`, {
    headers: key ? { 'x-support-key': key } : {},
  });
  if (!response.ok) throw new Error(`The availability service answered ${response.status}`);
  return response.json();
}

/** A dialog waits for these answers, so silence must end, too. */
async function ask<Answer>(path: string): Promise<Answer> {
  const answer = await withTimeLimit(request<Answer>(path), 10_000);
  if (!answer) throw new Error('The availability service is silent');
  return answer;
}

/** Knows whether analysts are at their desks, and when they usually are. */
export const availabilityService = {
  state: async () => (await ask<{ state: string }>('state')).state,
  config: { hours: () => ask<HoursConfiguration>('hours') },
};
