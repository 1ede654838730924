import { useState } from 'react';
import type { NamedDevice } from '@/services/devices/deviceNameFormatter';

/** A device that can be added, as a list shows it. */
export interface DeviceRow {
  node: NamedDevice;
  type?: string | null;
  name: string;
  detail?: string;
}

/** The ticks of a list, by position. */
export function useDeviceSelections(rows: readonly DeviceRow[], startsTicked: boolean) {
  const [ticks, setTicks] = useState<Record<number, boolean>>({});
  const isSelected = (position: number) => ticks[position] ?? startsTicked;
  return {
    isSelected,
    selected: rows.filter((_, position) => isSelected(position)).map(({ node }) => node),
    toggle: (position: number, state: boolean) => setTicks((before) => ({ ...before, [position]: state })),
    reset: () => setTicks({}),
  };
}
