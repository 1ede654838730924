import { useCallback } from 'react';
import { useAnswer } from '@/services/helpers/useAnswer';

/**
 * The answer to a yes-or-no question, asked anew when the question changes; undefined until the first one has come. No
 * without a question, and after a failure.
 */
export function useIsYes(ask: (() => Promise<boolean>) | undefined): boolean | undefined {
  const askSafely = useCallback(async () => (ask ? ask().catch(() => false) : false), [ask]);
  const [isYes] = useAnswer(askSafely, undefined);
  return ask !== undefined && isYes;
}
