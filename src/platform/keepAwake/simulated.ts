/*
 * Holds one flag for the simulated screen. Calls are not counted, so one deactivation undoes
 * several activations.
 */
import { untilRestart } from '../phone/reset';
import type { KeepAwake } from '.';

const screen = untilRestart(() => ({ staysOn: false }));

export const RNKeepAwake: KeepAwake = {
  activateKeepAwake() {
    screen.staysOn = true;
  },
  deactivateKeepAwake() {
    screen.staysOn = false;
  },
};

export const controls = { isOn: () => screen.staysOn };
