import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useAddDevices } from '../add/useAddDevices';
import { ManualAddView } from './ManualAddView';
import { useDeviceSearch } from './useDeviceSearch';

export function ManualAddScreen() {
  const navigation = useAppNavigation();
  const search = useDeviceSearch();
  const { onAddDevices, status } = useAddDevices('Manual', () => {
    // The back button works while the gateway is waited for.
    if (navigation.isFocused()) navigation.goBack();
  });
  return (
    <>
      <ManualAddView {...search} onAddDevices={onAddDevices} />
      {status}
    </>
  );
}
