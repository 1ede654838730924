/*
 * Takes the switches from the identity, split at commas, or none without them.
 */
import { identity } from '../phone/identity.web';

export const trialSwitches: readonly string[] = identity.switches?.split(',') ?? [];
