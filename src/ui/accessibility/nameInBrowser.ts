import { isBrowser } from '@/platform/operatingSystem';

/** For a layer that shows its name: a browser asks for it, but Android's screen reader would say it twice. */
export const nameInBrowser = (name: string | undefined): string | undefined => (isBrowser ? name : undefined);
