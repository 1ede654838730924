import { useMemo, useState } from 'react';
import { deviceKindByCode } from '@/config/deviceKinds';
import { useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import type { KnownType } from '../details/useDeviceDetails';
import { selectDeviceTypes } from '../selectors';

/** The type that the form goes by: the chosen one, else the device's own, else the only one there is. */
export function useDeviceTypeChoice(current?: KnownType | null) {
  const { qbhPlusMobileFeature } = useFeatures();
  const { deviceTypes } = useAppSelector(selectDeviceTypes);
  const options = useMemo(
    () => [...deviceTypes].sort((one, other) => one.name.localeCompare(other.name)),
    [deviceTypes],
  );
  const [picked, choose] = useState<KnownType>();
  const chosen = picked ?? (!current && options.length === 1 ? options[0] : undefined);
  return {
    options,
    choose,
    chosen,
    type: chosen ?? current ?? undefined,
    /** Such a device isn't saved here: it is enrolled, with its tests. */
    mobileKind: qbhPlusMobileFeature && chosen ? deviceKindByCode[chosen.code] : undefined,
  };
}
