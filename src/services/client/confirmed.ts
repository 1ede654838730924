/**
 * What the gateway has answered to a change. Without errors the answer may still be empty: then nothing was confirmed,
 * and nobody may be told that it was saved.
 */
export function confirmed<Answer>(answer: Answer): NonNullable<Answer> {
  if (answer === null || answer === undefined) throw new Error('The gateway has confirmed nothing');
  return answer;
}
