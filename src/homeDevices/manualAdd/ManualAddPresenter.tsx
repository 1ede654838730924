/*
 * Joins the device search to the adding of devices: the view shows the search and hands back the
 * ticked devices, and the status of the add is rendered beside it.
 */
import { useAddDevices } from '../add/useAddDevices';
import { ManualAddView } from './ManualAddView';
import { useDeviceSearch } from './useDeviceSearch';

export function ManualAddPresenter({ onAdded }: { onAdded: () => void }) {
  const search = useDeviceSearch();
  const { onAddDevices, status } = useAddDevices('Manual', onAdded);
  return (
    <>
      <ManualAddView {...search} onAddDevices={onAddDevices} />
      {status}
    </>
  );
}
