import { useState } from 'react';
import { parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';
import { useBusyAction } from '@/services/helpers/useBusyAction';

/**
 * Sends a form, once at a time. What went wrong is a text: `send` answers with it, or fails, and then `explain` has it.
 * It goes when the form is sent again.
 */
export function useSubmission<Input extends unknown[]>(
  send: (...input: Input) => Promise<string | undefined>,
  explain: (error: unknown) => string | undefined = () => parseAuthError(ErrorReason.Unknown),
) {
  const [errorText, setErrorText] = useState<string>();
  const [submit, isBusy] = useBusyAction(
    async (...input: Input) => {
      setErrorText(undefined);
      setErrorText(await send(...input));
    },
    (error) => setErrorText(explain(error)),
  );
  return [submit, isBusy, errorText, setErrorText] as const;
}
