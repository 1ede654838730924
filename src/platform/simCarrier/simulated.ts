/*
 * Answers for the SIM from the simulated phone's facts, which the controls change.
 */
import { facts, ownNumber } from '../phone/facts';
import { standIn } from '../phone/standIn';
import type { SimCarrier } from '.';

export const simCarrier: SimCarrier = standIn('simCarrier', {
  getCarrierName() {
    const { sim } = facts.get();
    if (!sim) throw new Error('The phone has no SIM');
    return sim.carrier;
  },
});

export const controls = {
  // Carrier and number are replaced together; without a number the SIM gets ownNumber.
  insert: (carrier: string, phoneNumber = ownNumber) => facts.change({ sim: { carrier, phoneNumber } }),
  remove: () => facts.change({ sim: null }),
};
