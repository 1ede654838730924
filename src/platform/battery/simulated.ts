/*
 * Reads the battery from the shared `facts`. `controls.change` writes there too, and that write is
 * what reaches the `onChange` listeners.
 */
import { type Facts, facts } from '../phone/facts';
import { standIn } from '../phone/standIn';
import type { Battery } from '.';

export const battery: Battery = {
  ...standIn('battery', { getState: () => facts.get().battery }),
  onChange(listener) {
    let last = facts.get().battery;
    return facts.onChange(({ battery: now }) => {
      // `facts` holds more than the battery, so a change that leaves level and charging alike
      // isn't passed on.
      if (now.level === last.level && now.isCharging === last.isCharging) return;
      last = now;
      listener(now);
    });
  },
};

export const controls = {
  /** `phone.battery.change({ level: 0.1, isCharging: true })` */
  change: (part: Partial<Facts['battery']>) => facts.change({ battery: { ...facts.get().battery, ...part } }),
};
