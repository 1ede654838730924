import { useEffect } from 'react';
import { isBrowser, isIOS } from '@/platform/operatingSystem';
import { announceForAccessibility } from './announcements';

/** Has the screen reader say a message when it appears or changes: for what comes up over a screen, and goes again. */
export function useAnnouncement(message: string | undefined): void {
  useEffect(() => {
    if (message) announceForAccessibility(message);
  }, [message]);
}

const live = { accessibilityLiveRegion: 'polite', collapsable: false } as const;

/**
 * The same for what belongs to the screen. The view that shows the message takes what this returns: Android and
 * browsers watch the view, and only an iPhone has to be told.
 */
export function useLiveRegion(message: string | undefined): typeof live {
  useAnnouncement(isIOS && !isBrowser ? message : undefined);
  return live;
}
