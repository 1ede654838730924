import { useCallback, useEffect, useState } from 'react';
import { localize } from '../../localization/localize';
import { network } from '../../platform/network';
import { systemAlert } from '../../platform/systemAlert';

const error = localize('TITLE')('Error');
const message = localize('TITLE')(
  'An error has occurred. Please check your network connection and try again.',
);
const ok = localize('BUTTON')('OK');

interface NetworkCheckedAction {
  action: () => void;
  /** What fails without a network, in the user's language. */
  errorDescription: string;
}

/** The action, for as long as the internet can be reached; else an alert in its place. */
export function useNetworkCheckedAction({ action, errorDescription }: NetworkCheckedAction): () => void {
  const [isReachable, setReachable] = useState(false);
  useEffect(() => network.addListener((state) => setReachable(state.isInternetReachable)), []);
  return useCallback(() => {
    if (isReachable) action();
    else systemAlert.alert(`${error}: ${errorDescription}`, message, [{ text: ok }]);
  }, [isReachable, action, errorDescription]);
}
