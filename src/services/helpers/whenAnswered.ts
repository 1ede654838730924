import { ignore } from './ignore';

type OnAnswer<Answer> = (answer: Answer) => unknown;
type OnFailure = (error: Error & { code?: string | number }) => unknown;

/** Hears an answer unless the function that it returns is called before, as an effect's clean-up. */
export function whenAnswered<Answer>(
  answer: Promise<Answer>,
  onAnswer: OnAnswer<Answer>,
  onFailure: OnFailure = ignore,
): () => void {
  let isWanted = true;
  answer.then(
    (value) => isWanted && onAnswer(value),
    (error) => isWanted && onFailure(error),
  );
  return () => {
    isWanted = false;
  };
}

/** The same for a question that waits, in milliseconds, and isn't asked when its answer is no longer wanted by then. */
export function askAfter<Answer>(
  pause: number,
  ask: () => Promise<Answer>,
  ...listeners: [OnAnswer<Answer>, OnFailure?]
): () => void {
  let drop: () => void = ignore;
  const timer = setTimeout(() => {
    drop = whenAnswered(ask(), ...listeners);
  }, pause);
  return () => {
    clearTimeout(timer);
    drop();
  };
}
