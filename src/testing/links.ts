/** Lets the links that reach the phone open their screens, as the app's start does. */
export const followLinks = async (): Promise<void> =>
  (await import('@/app/navigation/openIncomingLinks')).openIncomingLinks();
