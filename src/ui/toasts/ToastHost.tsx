import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { emitter } from '@/platform/native/emitter';

let drawing: ReactNode = null;
let isShown = false;
const changes = emitter<void>();

/**
 * Draws at the host what the toast service shows. The host itself knows no toast: their drawings come along with the
 * first screen that can show one.
 */
export function drawToast(next: ReactNode, isVisible: boolean): void {
  drawing = next;
  isShown = isVisible;
  changes.emit();
}

const current = () => drawing;

/** Whether a toast lies on the lower end of the screen. */
export const useIsToastShown = (): boolean => useSyncExternalStore(changes.listen, () => isShown);

/** Where toasts appear: above its siblings and their layers, without ever taking a touch. */
export const ToastHost = () => (
  <View style={styles.host}>{useSyncExternalStore(changes.listen, current, current)}</View>
);

const styles = StyleSheet.create({
  // Hidden toasts wait below the screen, which must not become longer by them.
  host: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none', zIndex: 1 },
});
