/*
 * Plays the screen reader's part from the state in facts. What is announced or focused is recorded
 * in received first, then handed to speak and moveFocus.
 */
import { facts } from '../phone/facts';
import { received } from '../phone/received';
import type { Accessibility } from '.';
import { moveFocus, speak } from './simulatedScreenReader';

export const accessibility: Accessibility = {
  isScreenReaderEnabled: async () => facts.get().isScreenReaderOn,
  onScreenReaderChanged(listener) {
    let last = facts.get().isScreenReaderOn;
    return facts.onChange(({ isScreenReaderOn }) => {
      // Compares before it stores: after true, another true is dropped, and a false reaches the
      // listener.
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
