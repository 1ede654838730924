/*
 * Adds reporting to ExternalLoginWarningDialog: either answer is tracked under analyticsId and
 * closes the dialog, and only Ok goes on to onConfirm.
 */
import { useAnalytics } from '@/services/analytics/analytics';
import { OpenExternalLinkRequested } from '../dashboard/homeDashboardEvents';
import { ExternalLoginWarningDialog } from './ExternalLoginWarningDialog';

interface WarningDialogProps {
  visible: boolean;
  dismissDialog: () => void;
  onConfirm: () => void;
  analyticsId?: string;
}

/** Asks before a page opens that wants another login, and reports the answer. */
export function WarningDialog({ visible, dismissDialog, onConfirm, analyticsId = '' }: WarningDialogProps) {
  const analytics = useAnalytics();
  // A tap outside and the back button arrive as onCancel, so they are reported as 'Denied' too.
  const answer = (result: 'Accepted' | 'Denied') => {
    analytics.trackEvent(OpenExternalLinkRequested(analyticsId, result));
    dismissDialog();
  };
  return (
    <ExternalLoginWarningDialog
      visible={visible}
      onCancel={() => answer('Denied')}
      onConfirm={() => {
        // Dismissed before onConfirm leads away, so that the dialog isn't still open on return.
        answer('Accepted');
        onConfirm();
      }}
    />
  );
}
