import { getCarrierNameAsync } from 'expo-cellular';
import { nativeModule } from '../native/nativeModule';

export interface SimCarrier {
  /** The network name on the SIM; rejects when there is none. */
  getCarrierName(): Promise<string>;
}

export const simCarrier: SimCarrier = nativeModule<SimCarrier>('RNSimCarrier') ?? {
  async getCarrierName() {
    const name = await getCarrierNameAsync();
    // Newer iPhones keep the name to themselves, and answer with dashes.
    if (!name || name === '--') throw new Error('The phone names no SIM carrier');
    return name;
  },
};
