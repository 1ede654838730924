import { useEffect, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';

/**
 * The answer to a yes-or-no question, asked anew when the question changes. No without a question; a failure leaves
 * the answer as it was, and a late answer to an earlier question is dropped.
 */
export function useAnswer(ask: (() => Promise<boolean>) | undefined): boolean {
  const [answer, setAnswer] = useState(false);
  useEffect(() => {
    if (!ask) return setAnswer(false);
    let isCurrent = true;
    ask().then((next) => isCurrent && setAnswer(next), ignore);
    return () => {
      isCurrent = false;
    };
  }, [ask]);
  return ask !== undefined && answer;
}
