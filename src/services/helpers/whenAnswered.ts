import { ignore } from './ignore';

/** Hears an answer unless the function that it returns is called before, as an effect's clean-up. */
export function whenAnswered<Answer>(
  answer: Promise<Answer>,
  onAnswer: (answer: Answer) => unknown,
  onFailure: (error: Error & { code?: string | number }) => unknown = ignore,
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
