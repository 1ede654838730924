import { facts } from './phone/facts';
import { nativeModule } from './phone/nativeModule';
import { standIn } from './phone/standIn';

export interface SimCarrier {
  /** The network name on the SIM; rejects when there is none. */
  getCarrierName(): Promise<string>;
}

export const simCarrier: SimCarrier =
  nativeModule<SimCarrier>('RNSimCarrier') ??
  standIn('simCarrier', {
    getCarrierName() {
      const { sim } = facts.get();
      if (!sim) throw new Error('The phone has no SIM');
      return sim.carrier;
    },
  });
