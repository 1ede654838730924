export const keyboardBarId = undefined;

/** A browser's keyboard has its own ways to close. */
export const KeyboardBar = () => null;
