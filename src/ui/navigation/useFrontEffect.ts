import { type EffectCallback, useEffect } from 'react';
import { useAppStateAndFocused } from './useAppStateAndFocused';

/**
 * Runs whenever the user comes to see the screen, from another one or from outside the app: what it read may be old.
 * A new `effect` runs, too.
 */
export function useFrontEffect(effect: EffectCallback): void {
  const { appState, focused } = useAppStateAndFocused();
  const isInFront = focused && appState === 'active';
  useEffect(() => (isInFront ? effect() : undefined), [effect, isInFront]);
}
