const depth = Number(process.env.WALK_DEEPER ?? 1);

/** A walk that meets one of these fails. */
export const bounds = {
  /** For a loader to end, a blank screen to fill, a control to come within reach. */
  patience: 30_000,
  walkTime: 15 * 60_000,
  controlsOfTab: 120,
  pressesToGetBack: 14,
};

/** How many controls are pressed on the screens that a tab opens. `WALK_DEEPER=3` takes three times as many. */
export const deeperControls = { ofScreen: 12 * depth, ofTab: 30 * depth };
