import { AccessibilityInfo, type HostInstance } from 'react-native';
import { nativeModule } from '../native/nativeModule';

export interface Accessibility {
  isScreenReaderEnabled(): Promise<boolean>;
  /** Returns the end of the subscription. */
  onScreenReaderChanged(listener: (isEnabled: boolean) => void): () => void;
  announceForAccessibility(text: string): Promise<void>;
  /** Lets an iPhone's screen reader finish its hint before the focus moves. */
  announceHintForAccessibility(text: string): Promise<void>;
  /** Moves the screen reader's focus to a drawn element. */
  focus(reference: { readonly current: unknown } | null | undefined): void;
}

type Announcements = Pick<Accessibility, 'announceForAccessibility' | 'announceHintForAccessibility'>;

const announcements = nativeModule<Announcements>('RNAnnounceForAccessibility');

export const accessibility: Accessibility = {
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChanged(listener) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    return () => subscription.remove();
  },
  announceForAccessibility: async (text) =>
    announcements
      ? announcements.announceForAccessibility(text)
      : // Else an iPhone would break off what it is saying, such as the title of the screen that tells this.
        AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  announceHintForAccessibility: async (text) => announcements?.announceHintForAccessibility(text),
  focus(reference) {
    if (reference?.current) {
      AccessibilityInfo.sendAccessibilityEvent(reference.current as HostInstance, 'focus');
    }
  },
};
