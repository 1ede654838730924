/** Half the width of the round button. */
export const radius = 28;
/** Its distance from the bottom edge. */
export const inset = 16;
