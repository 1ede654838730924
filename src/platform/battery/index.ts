import * as system from 'expo-battery';

interface BatteryState {
  /** From 0 to 1; null where the phone doesn't tell it. */
  level: number | null;
  /** On the charger, also when it is full. */
  isCharging: boolean;
}

export interface Battery {
  getState(): Promise<BatteryState>;
  /** Android tells a new level only when it becomes low or good again. Returns the end of the subscription. */
  onChange(listener: (state: BatteryState) => void): () => void;
}

async function getState(): Promise<BatteryState> {
  const [level, state] = await Promise.all([system.getBatteryLevelAsync(), system.getBatteryStateAsync()]);
  const { UNKNOWN, UNPLUGGED } = system.BatteryState;
  return { level: level < 0 ? null : level, isCharging: state !== UNKNOWN && state !== UNPLUGGED };
}

export const battery: Battery = {
  getState,
  onChange(listener) {
    let isHeard = true;
    const tell = () =>
      getState().then(
        (state) => isHeard && listener(state),
        () => undefined,
      );
    const subscriptions = [system.addBatteryLevelListener(tell), system.addBatteryStateListener(tell)];
    return () => {
      isHeard = false;
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
