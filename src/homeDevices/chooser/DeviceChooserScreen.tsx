/*
 * Binds the chooser to navigation and analytics: a tapped tile opens the carousel at its position
 * in the list, and adding by hand is tracked before the screen changes.
 */
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceFABItemTapped } from '../list/homeDeviceEvents';
import { DeviceChooserPresenter } from './DeviceChooserPresenter';

export function DeviceChooserScreen() {
  const { navigate } = useAppNavigation();
  const analytics = useAnalytics();

  function addManually() {
    analytics.trackEvent(DeviceFABItemTapped('Add manually'));
    navigate('ManualAddScreen');
  }

  return (
    <DeviceChooserPresenter
      onOpen={(activeDevice) => navigate('DeviceCarouselScreen', { activeDevice })}
      onAddManually={addManually}
    />
  );
}
