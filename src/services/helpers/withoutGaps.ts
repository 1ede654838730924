import { isRecord } from './json';

/** A server's answer without the null entries of its lists: what it leaves out costs that entry, not the whole list. */
export function withoutGaps<Answer>(answer: Answer): Answer;
export function withoutGaps(answer: unknown): unknown {
  if (Array.isArray(answer)) return answer.filter((entry) => entry !== null).map(withoutGaps);
  if (!isRecord(answer)) return answer;
  return Object.fromEntries(Object.entries(answer).map(([name, value]) => [name, withoutGaps(value)]));
}
