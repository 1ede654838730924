/** Half the width of the round button. */
export const radius = 28;
/** Its distances from the bottom and the right edge. */
export const inset = 16;
export const rightInset = 8;
