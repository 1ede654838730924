/*
 * Offers the device types as a choice whose state the parent holds. For a type other than a watch,
 * a note below says which device to use.
 */
import { useWindowDimensions } from 'react-native';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { Choice, Note } from '../tradeIn/parts/stepParts';
import { deviceTypesList } from './deviceTypesList';

const label = localize('LABEL');

interface DeviceTypeChoiceProps {
  selected: DeviceType;
  onSelect: (deviceType: DeviceType) => void;
}

export function DeviceTypeChoice({ selected, onSelect }: DeviceTypeChoiceProps) {
  // The hook follows rotation and resizing. At 319 points the short names show, at 320 the full
  // ones.
  const isNarrow = useWindowDimensions().width < 320;
  const options = deviceTypesList.map((kind) => ({
    value: kind.deviceType,
    text: isNarrow ? kind.smallDisplayName : kind.typeName,
  }));
  return (
    <>
      <Choice label={label('Device selection')} options={options} selected={selected} onSelect={onSelect} />
      {selected !== DeviceType.Watch && (
        <Note>
          {label(
            'Note: Complete the trade-in and assessment on the smartphone or tablet you wish to trade in.',
          )}
        </Note>
      )}
    </>
  );
}
