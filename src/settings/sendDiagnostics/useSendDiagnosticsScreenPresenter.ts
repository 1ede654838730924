/*
 * Holds the state of a send and the handlers that move it: Default to Loading, then Success or
 * Error, back to Loading by a retry, or back to Default by a dismissal. A handler called in a
 * state it isn't meant for does nothing.
 */
import { useState } from 'react';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import { SendDiagnosticsButtonTappedEvent } from '../list/settingsEvents';

type State = 'Default' | 'Loading' | 'Success' | 'Error';

interface Needs {
  analyticsTracker: { trackEvent(event: AnalyticsEvent): unknown };
  sendDiagnostics: () => Promise<boolean>;
  initialState?: State;
}

export function useSendDiagnosticsScreenPresenter({
  analyticsTracker,
  sendDiagnostics,
  initialState = 'Default',
}: Needs) {
  const [state, setState] = useState(initialState);

  async function send(): Promise<void> {
    setState('Loading');
    // False, a rejection and 30 seconds without an answer all end as Error.
    const isSent = await withTimeLimit(sendDiagnostics(), 30_000).catch(() => false);
    setState(isSent ? 'Success' : 'Error');
  }

  return {
    state,
    onSendDiagnosticsButtonPress() {
      // Once Loading is drawn, another press neither sends nor tracks.
      if (state !== 'Default') return;
      analyticsTracker.trackEvent(SendDiagnosticsButtonTappedEvent());
      void send();
    },
    onRetryButtonPress() {
      if (state === 'Error') void send();
    },
    onModalDismiss() {
      if (state === 'Success' || state === 'Error') setState('Default');
    },
  };
}
