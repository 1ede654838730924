/*
 * Turns the call and chat features of the tech support into actions that a button can show and
 * start. Each hook returns either the disabled state or a `start` that runs `onStart`, tracks the
 * tap, contacts support and reports the escalation. Failures to connect end in an alert.
 */
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { useIsYes } from '../sdk/useIsYes';
import { ChatTappedEvent, EscalationCallTappedEvent } from '../supportEvents';
import { useTechSupport } from '../useTechSupport';
import { alertChatUnreachable, alertLiveHelpUnreachable } from './callAlerts';
import { useEscalation } from './useEscalation';

/**
 * `start` exists only in the enabled state, so callers have to check `state` before they can use
 * it.
 */
export type LiveSupportActionState = { state: 'disabled' } | { state: 'enabled'; start: () => Promise<void> };

export interface LiveSupportActions {
  liveSupportCall: LiveSupportActionState;
  liveSupportChat: LiveSupportActionState;
}

interface Options {
  /** Runs first when the action starts. */
  onStart?: () => void;
}

const disabled: LiveSupportActionState = { state: 'disabled' };

/**
 * Gives the feature only when tech support is enabled and `isEnabled` resolves to yes. `useIsYes`
 * is called even without a feature, since hooks can't be skipped.
 */
function useOffered(kind: 'call' | 'chat') {
  const techSupport = useTechSupport();
  const feature = techSupport.type === 'Enabled' ? techSupport[kind] : undefined;
  return useIsYes(feature?.isEnabled) ? feature : undefined;
}

export function useLiveSupportCall({ onStart }: Options = {}): LiveSupportActionState {
  const call = useOffered('call');
  const analytics = useAnalytics();
  const escalate = useEscalation();
  const { liveHelpFeature } = useFeatures();
  if (!call) return disabled;
  return {
    state: 'enabled',
    async start() {
      onStart?.();
      analytics.trackEvent(EscalationCallTappedEvent());
      // Escalates only once the call has started. As the second argument of `then`, the alert
      // answers a failed start but not a failure in `escalate`.
      await call.start().then(escalate, () => alertLiveHelpUnreachable(liveHelpFeature?.phoneNumber));
    },
  };
}

export function useLiveSupportChat({ onStart }: Options = {}): LiveSupportActionState {
  const chat = useOffered('chat');
  const analytics = useAnalytics();
  const escalate = useEscalation();
  if (!chat) return disabled;
  return {
    state: 'enabled',
    async start() {
      onStart?.();
      analytics.trackEvent(ChatTappedEvent());
      // Not awaited, unlike the call: the escalation goes ahead at once, and a chat that fails
      // later still raises its alert.
      chat.start().catch(alertChatUnreachable);
      escalate();
    },
  };
}
