/** The build switches that were turned on for a look. A phone has none: there the build alone decides. */
export const trialSwitches: readonly string[] = [];
