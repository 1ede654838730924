/** A browser's keyboard has its own ways to close. */
export const KeyboardBar = (_field: { id: string }) => null;
