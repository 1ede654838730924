import { useCallback, useEffect, useRef } from 'react';
import { localize } from '@/localization/localize';
import { network } from '@/platform/network';
import { systemAlert } from '@/platform/systemAlert';

const error = localize('TITLE')('Error');
const message = localize('TITLE')(
  'An error has occurred. Please check your network connection and try again.',
);
const ok = localize('BUTTON')('OK');

/** `errorDescription` says what has failed, in the user's language. */
export const showActionError = (errorDescription: string): void =>
  systemAlert.alert(
    localize('LABEL')('{{name}}: {{value}}', { name: error, value: errorDescription }),
    message,
    [{ text: ok }],
  );

interface NetworkCheckedAction {
  action: () => void;
  errorDescription: string;
}

/** The action, for as long as the internet can be reached; else an alert in its place. */
export function useNetworkCheckedAction({ action, errorDescription }: NetworkCheckedAction): () => void {
  // An alert may hold on to the returned function while the network comes or goes.
  const isReachable = useRef(false);
  useEffect(
    () =>
      network.addListener(({ isInternetReachable }) => {
        isReachable.current = isInternetReachable;
      }),
    [],
  );
  return useCallback(() => {
    if (isReachable.current) action();
    else showActionError(errorDescription);
  }, [action, errorDescription]);
}
