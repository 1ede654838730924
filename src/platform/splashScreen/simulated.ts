/** A page may bring an element of this id, which it shows before any script has loaded. */
export const splashScreen = {
  hide: (): void => globalThis.document?.getElementById('splash')?.remove(),
};
