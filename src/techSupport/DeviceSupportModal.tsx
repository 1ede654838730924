/*
 * Shows a support dialog with one of two contents: a way to call or chat while live support is
 * available, or the hours while it isn't. Each time it becomes visible, it requests both the state
 * and the hours, and stays hidden until the answers suffice to choose. The call and chat actions
 * are made here and handed to whichever content is drawn.
 */
import { useEffect } from 'react';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useLiveSupportCall, useLiveSupportChat } from './actions/liveSupportActions';
import { useLazyLiveSupport, useLazyLiveSupportHours } from './hours/liveSupport';
import { type CalloutListContent, techSupportListContent } from './listContents';
import { ContentClosed, ContentOpen } from './modals/deviceSupportContent';
import { SupportDialog } from './modals/SupportDialog';
import { useProgramName } from './offer/useProgramName';
import { EscalationScreenDismissedEvent } from './supportEvents';

interface DeviceSupportModalProps {
  visible: boolean;
  /** Without it, the dialog tells of the tech support. */
  openListProps?: CalloutListContent;
  onDismiss: () => void;
}

/** Offers a call and a chat, or says when live help is back. It asks anew at every showing, and shows once it knows. */
export function DeviceSupportModal({ visible, openListProps, onDismiss }: DeviceSupportModalProps) {
  const analytics = useAnalytics();
  const { closeButtonColor } = useTheme().colors;
  const programName = useProgramName({ useFeatures });
  const { refreshLiveSupport, liveSupport, hasAnswered: hasState } = useLazyLiveSupport();
  const { refreshLiveSupportHours, liveSupportHours, hasAnswered: hasHours } = useLazyLiveSupportHours();
  useEffect(() => {
    // A hidden dialog stays mounted in its parent, so without this check it would send requests
    // that nobody needs yet.
    if (!visible) return;
    refreshLiveSupport();
    refreshLiveSupportHours();
  }, [visible, refreshLiveSupport, refreshLiveSupportHours]);

  // Shared by both contents. A call or chat gets the plain `onDismiss` as its `onStart`, so the
  // dialog closes first and no dismissal is tracked; only the contents' own `onDismiss` sends that
  // event.
  const content = {
    programName,
    liveSupportCall: useLiveSupportCall({ onStart: onDismiss }),
    liveSupportChat: useLiveSupportChat({ onStart: onDismiss }),
    onDismiss() {
      analytics.trackEvent(EscalationScreenDismissedEvent());
      onDismiss();
    },
  };
  const isAvailable = liveSupport?.state === 'available';
  // The hours alone don't say that help is closed.
  const isKnown = isAvailable || (hasState && hasHours);
  // If the state comes back as available, the dialog opens without waiting for the hours. If it
  // comes back as anything else while the hours are pending, `isKnown` is false and the dialog
  // waits, so that it doesn't open on a closed notice without its hours.
  return (
    <SupportDialog
      visible={visible && isKnown}
      onDismiss={onDismiss}
      label={programName}
      animation={isAvailable ? 'slideUp' : 'fade'}
    >
      {isAvailable ? (
        <ContentOpen {...content} openListProps={openListProps ?? techSupportListContent(closeButtonColor)} />
      ) : (
        <ContentClosed {...content} hours={liveSupportHours} />
      )}
    </SupportDialog>
  );
}
