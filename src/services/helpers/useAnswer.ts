import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { whenAnswered } from './whenAnswered';

/** A state that takes on the answer to `ask`, at first and whenever that changes. A failure leaves it as it was. */
export function useAnswer<Answer, Initial = Answer>(
  ask: () => Promise<Answer>,
  initial: Initial,
): [Answer | Initial, Dispatch<SetStateAction<Answer | Initial>>] {
  const [answer, setAnswer] = useState<Answer | Initial>(initial);
  useEffect(() => whenAnswered(ask(), setAnswer), [ask]);
  return [answer, setAnswer];
}
