import { useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewProps } from 'react-native';
import { nameInBrowser } from '../accessibility/nameInBrowser';
import { focusTarget } from './focusTarget';
import { OutsideArea } from './OutsideArea';
import { useModalFocus } from './useModalFocus';
import { useSecondTapGuard } from './useSecondTapGuard';

interface MenuLayerProps extends ViewProps {
  label: string;
  /** Called by a tap beside the menu, and by Escape. */
  onClose: () => void;
}

/** An open popup menu, which holds the focus. The layer fills its parent; the other properties go to the menu. */
export function MenuLayer({ label, onClose, ...look }: MenuLayerProps) {
  const layer = useRef<HostInstance>(null);
  const menu = useRef<HostInstance>(null);
  const guard = useSecondTapGuard(true);
  useModalFocus(layer, menu, true, onClose);
  return (
    <View
      ref={layer}
      role="dialog"
      aria-label={nameInBrowser(label)}
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, guard]}
    >
      <OutsideArea onPress={onClose} />
      <View ref={menu} {...focusTarget} accessibilityRole="menu" accessibilityLabel={label} {...look} />
    </View>
  );
}
