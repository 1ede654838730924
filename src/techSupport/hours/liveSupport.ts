/*
 * Brings the availability service's answers to components in two ways. The lazy hooks ask when
 * their refresh function is called, and the others hand the question to `useAnswer`. Both
 * questions turn failure into null, so no hook here has to catch.
 */
import { useCallback, useState } from 'react';
import { useAnswer } from '@/services/helpers/useAnswer';
import { availabilityService } from './availabilityService';
import { findMoments, type LiveSupportHours } from './findMoments';

export interface LiveSupportAvailability {
  state: 'available' | 'unavailable';
}

async function getLiveSupport(): Promise<LiveSupportAvailability | null> {
  const state = await availabilityService.state().catch(() => null);
  // Any other state counts as no answer, just like a failed request.
  return state === 'available' || state === 'unavailable' ? { state } : null;
}

/**
 * The catch comes after `findMoments`, so a zone that can't be read gives null too.
 */
const getLiveSupportHours = (): Promise<LiveSupportHours | null> =>
  availabilityService.config
    .hours()
    .then((hours) => findMoments(hours))
    .catch(() => null);

/** The last answer stays while a new one is under way. Undefined until the first has come. */
function useLastAnswer<Answer>(ask: () => Promise<Answer>): [Answer | undefined, refresh: () => void] {
  const [answer, setAnswer] = useState<Answer>();
  // `ask` has to keep its identity, as the functions above do, or `refresh` would change on each
  // render.
  return [answer, useCallback(() => void ask().then(setAnswer), [ask])];
}

export function useLazyLiveSupport() {
  const [answer, refreshLiveSupport] = useLastAnswer(getLiveSupport);
  // Null stands for both "not yet" and "none"; `hasAnswered` tells them apart.
  return { refreshLiveSupport, liveSupport: answer ?? null, hasAnswered: answer !== undefined };
}

export function useLazyLiveSupportHours() {
  const [answer, refreshLiveSupportHours] = useLastAnswer(getLiveSupportHours);
  return { refreshLiveSupportHours, liveSupportHours: answer ?? null, hasAnswered: answer !== undefined };
}

/** Undefined until the answer, null where there is none to be had. */
export const useLiveSupport = (): LiveSupportAvailability | null | undefined =>
  useAnswer(getLiveSupport, undefined)[0];

/**
 * Null while waiting as well as after a failure, unlike `useLiveSupport`.
 */
export const useLiveSupportHours = (): LiveSupportHours | null => useAnswer(getLiveSupportHours, null)[0];
