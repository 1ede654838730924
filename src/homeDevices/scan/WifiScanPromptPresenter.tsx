/*
 * Puts analytics between the prompt's two buttons and the caller's handlers, and fills the view
 * with its texts. A press is tracked before its handler runs, so the event doesn't depend on what
 * the handler does to the screen.
 */
import { useAnalytics } from '@/services/analytics/analytics';
import { DoNotScanHomeNetworkTapped, ScanHomeNetworkTapped } from '../list/homeDeviceEvents';
import { useScanPromptScreenContent } from './useScanPromptScreenContent';
import { WifiScanPromptView } from './WifiScanPromptView';

export function WifiScanPromptPresenter({ onScan, onCancel }: { onScan: () => void; onCancel: () => void }) {
  const analytics = useAnalytics();
  const content = useScanPromptScreenContent();

  function onScanPress() {
    analytics.trackEvent(ScanHomeNetworkTapped());
    onScan();
  }

  function onCancelPress() {
    analytics.trackEvent(DoNotScanHomeNetworkTapped());
    onCancel();
  }

  return <WifiScanPromptView {...content} onScanPress={onScanPress} onCancelPress={onCancelPress} />;
}
