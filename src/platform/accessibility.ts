/*
 * Gives the app one interface to the screen reader, with its implementation chosen once, when the
 * module loads. On a phone, announcements go through a native module if there is one, and the rest
 * through React Native. When simulated, the state comes from facts, while announcements and focus
 * moves are recorded in received before they are passed on.
 */
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { facts } from './phone/facts';
import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { received } from './phone/received';
import { moveFocus, speak } from './phone/screenReader';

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

const phoneAccessibility: Accessibility = {
  isScreenReaderEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  onScreenReaderChanged(listener) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    return () => subscription.remove();
  },
  announceForAccessibility: async (text) =>
    announcements
      ? announcements.announceForAccessibility(text)
      : AccessibilityInfo.announceForAccessibility(text),
  // Without the native module this resolves and says nothing; unlike the method above, it has no
  // fallback.
  announceHintForAccessibility: async (text) => announcements?.announceHintForAccessibility(text),
  focus(reference) {
    // The current of a ref is null while its element isn't mounted, and the call then does
    // nothing.
    if (reference?.current) {
      AccessibilityInfo.sendAccessibilityEvent(reference.current as HostInstance, 'focus');
    }
  },
};

const simulatedAccessibility: Accessibility = {
  isScreenReaderEnabled: async () => facts.get().isScreenReaderOn,
  onScreenReaderChanged(listener) {
    // Each subscription keeps its own last value, so a change of facts that leaves the screen
    // reader as it was stays silent. Starting from false, the values false, true, true call the
    // listener once, with true.
    let last = facts.get().isScreenReaderOn;
    return facts.onChange(({ isScreenReaderOn }) => {
      if (isScreenReaderOn !== last) listener(isScreenReaderOn);
      last = isScreenReaderOn;
    });
  },
  async announceForAccessibility(text) {
    received.announcements.push(text);
    speak(text);
  },
  announceHintForAccessibility: async () => undefined,
  focus(reference) {
    if (!reference?.current) return;
    received.focused.push(reference.current);
    moveFocus(reference.current);
  },
};

export const accessibility = isSimulated ? simulatedAccessibility : phoneAccessibility;
