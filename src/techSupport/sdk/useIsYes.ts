import { useAnswer } from '@/services/helpers/useAnswer';

const answerNo = async () => false;

/** The answer to a yes-or-no question, asked anew when the question changes. No without a question. */
export function useIsYes(ask: (() => Promise<boolean>) | undefined): boolean {
  const [isYes] = useAnswer(ask ?? answerNo, false);
  return ask !== undefined && isYes;
}
