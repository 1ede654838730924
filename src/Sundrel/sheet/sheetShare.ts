/** How much of the window's height the sheet of a coverage takes. */
export const sheetShare = 0.75;
