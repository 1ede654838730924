/**
 * Reads the switches from TRIAL_SWITCHES, split at commas, or none without it.
 */
export const trialSwitches: readonly string[] = process.env.TRIAL_SWITCHES?.split(',') ?? [];
