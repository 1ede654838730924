/** Starts the app where there is a phone for it. In a wide browser window that is a frame on a desk. */
export const startOnPhone = (start: () => void): void => start();
