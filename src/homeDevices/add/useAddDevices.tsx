/*
 * Gives a screen the action that adds devices, together with the elements that show its progress.
 * A tap is tracked, then `addDevices` runs; on success the screen is left and a rating prompt is
 * scheduled, while a rejection skips both and brings up the message bar. The caller has to render
 * `status`, or neither the waiting nor the failure is visible.
 */
import { useState } from 'react';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { deviceNameFormatter, type NamedDevice } from '@/services/devices/deviceNameFormatter';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { AddDeviceTapped } from '../list/homeDeviceEvents';
import { MessageBar } from '../menu/MessageBar';
import { addDevices, type DeviceSource } from './addDevices';

const RATING_DELAY = 1000;
const failure = localize('TITLE')('An error occurred, please check your connection and try again');

const namesOf = (device: NamedDevice) => ({
  model: deviceNameFormatter(device),
  name: deviceNameFormatter(device, true),
});

/** A screen's one add, which can be tried until it succeeds. `status` draws the waiting and the failure. */
export function useAddDevices(source: DeviceSource, leave: () => void) {
  const analytics = useAnalytics();
  const ratingHistory = useInAppPersistence();
  const [hasFailed, setFailed] = useState(false);

  async function add(devices: readonly NamedDevice[]): Promise<void> {
    // Tracked before the outcome is known, so each new try counts again. Names are sent only for
    // scanned devices.
    analytics.trackEvent(
      AddDeviceTapped(source, devices.length, source === 'Manual' ? undefined : devices.map(namesOf)),
    );
    // Takes away the message of an earlier try while the new one runs.
    setFailed(false);
    await addDevices(devices, source);
    // The devices are already added here. An error from leaving is caught, since otherwise it
    // would be shown as a failed add and invite the user to add them twice.
    try {
      leave();
    } catch (error) {
      console.error('Error navigating back', error);
    }
    // Not cancelled on unmount, because the screen has normally been left when the timer fires.
    setTimeout(() => appRating(false, ReviewTrigger.DEVICE_ADDED, ratingHistory).catch(ignore), RATING_DELAY);
  }

  const [onAddDevices, isAdding] = useBusyAction(add, () => setFailed(true));
  const status = (
    <>
      <LoadingOverlay visible={isAdding} />
      {hasFailed && <MessageBar message={failure} onDismiss={() => setFailed(false)} />}
    </>
  );
  return { onAddDevices, status };
}
