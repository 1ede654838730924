/*
 * Chooses what the tab shows from the network state, the load state of the device's content lists
 * and the feature flags. Without a network an error view or a busy ring replaces everything else.
 * Otherwise the alerts row stands above the help for the device, and the row reports back whether
 * it has content, which feeds into the choice below it.
 */
import { useState } from 'react';
import { useDeviceContent } from '@/content/useDeviceContent';
import { useFeatures } from '@/services/features/features';
import { useIsOffline } from '@/services/helpers/useNetworkState';
import { useHasElapsed } from '@/services/helpers/useTimeout';
import { Together } from '@/ui/loading/Together';
import { ErrorView } from '@/ui/screen/ErrorView';
import { AlertsRow } from './AlertsRow';
import { BusyRing } from './BusyRing';
import { ContentSection } from './ContentSection';
import { contentDeviceOf, isGatewayDevice, type TabDevice } from './contentDevice';
import { Fallback, LiveHelpAlone } from './Fallback';
import { useSelfHelpLink } from './useSelfHelpLink';

export function TabContent({ device }: { device: TabDevice }) {
  const { contentFeature, claimFilingFeature, claimTrackingFeature } = useFeatures();
  const contentDevice = contentDeviceOf(device);
  const content = useDeviceContent(contentDevice);
  useSelfHelpLink(content);
  // Counts from mounting, not from the loss of the network: offline at 100 ms shows the ring until
  // 300 ms, offline at 5 s shows the error view at once.
  const hasSettled = useHasElapsed(300);
  // Starts as true, so that the sections don't vanish before the row is first measured.
  const [rowHasContent, setRowHasContent] = useState(true);

  const lists = content.contentItemsLoadState;
  const hasFailed = lists.type === 'Failure';

  function refresh(): void {
    content.refreshContentItems();
    content.refreshTutorialContentItem();
  }
  // Only a failed load is asked for again here, so loaded content stays as it is.
  const isOffline = useIsOffline(() => hasFailed && refresh());

  if (isOffline) {
    return <Together>{hasSettled ? <ErrorView retryAction={refresh} /> : <BusyRing />}</Together>;
  }

  const isContentOn = contentFeature?.enabled === true;
  // Is false while the lists load and after a failure, so the alerts row needs at least one filled
  // list.
  const hasContent =
    lists.type === 'Success' &&
    [lists.manualContentItems, lists.videoContentItems, lists.lifestyleContentItems].some(
      (items) => items.length > 0,
    );
  // Without content there is no row: what was measured then belongs to another device.
  const areSectionsOn = !hasContent || rowHasContent || Boolean(claimFilingFeature || claimTrackingFeature);
  const prefersLiveHelp = isContentOn && isGatewayDevice(device);

  function selfHelp() {
    if ((isContentOn && hasContent) || areSectionsOn || hasFailed) {
      return <ContentSection device={contentDevice} content={content} />;
    }
    return prefersLiveHelp ? <LiveHelpAlone /> : <Fallback onContentRequest={content.onPress} />;
  }

  return (
    <Together isLoading={lists.type === 'InProgress'}>
      {hasContent && (
        <AlertsRow isNewContent={isContentOn} hasContent={rowHasContent} onMeasured={setRowHasContent} />
      )}
      {selfHelp()}
      {hasFailed && prefersLiveHelp && <LiveHelpAlone />}
    </Together>
  );
}
