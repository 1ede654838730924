import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { ignore } from './ignore';

/**
 * A state that takes on the answer to a question, which is asked at first and whenever `ask` changes. A failure leaves
 * it as it was, and a late answer to an earlier question is dropped.
 */
export function useAnswer<Answer, Initial = Answer>(
  ask: () => Promise<Answer>,
  initial: Initial,
): [Answer | Initial, Dispatch<SetStateAction<Answer | Initial>>] {
  const [answer, setAnswer] = useState<Answer | Initial>(initial);
  useEffect(() => {
    let isCurrent = true;
    ask().then((next) => isCurrent && setAnswer(next), ignore);
    return () => {
      isCurrent = false;
    };
  }, [ask]);
  return [answer, setAnswer];
}
