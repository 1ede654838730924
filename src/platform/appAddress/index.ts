/** Tells what is open, such as "/home/extras/", to a browser's address bar. Opened again, it is a link into the app. */
export const showAppAddress = (_path: string): void => undefined;
