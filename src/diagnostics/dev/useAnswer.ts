import { useEffect, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';

/** What a question answers when the screen opens. A failed one leaves the initial value. `ask` must stay the same. */
export function useAnswer<Answer, Initial = Answer>(ask: () => Promise<Answer>, initial: Initial) {
  const [answer, setAnswer] = useState<Answer | Initial>(initial);
  useEffect(() => {
    ask().then(setAnswer, ignore);
  }, [ask]);
  return [answer, () => ask().then(setAnswer)] as const;
}

/** Hides all but the last characters of a secret. */
export const masked = (secret: string, shown = 0) =>
  secret.slice(secret.length - Math.min(shown, secret.length)).padStart(secret.length, '•');
