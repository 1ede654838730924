/*
 * Draws a row with an optional back arrow and a close button, and leaves both actions to the
 * caller's callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/ui/buttons/BackArrow';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * hideBackButton counts as false when left out, so the arrow shows by default; without
 * onBackNavigate it is drawn with no handler.
 */
export interface NavigationBarProps {
  onClose: () => void;
  onBackNavigate?: () => void;
  hideBackButton?: boolean;
}

/** In place of a header. The stack keeps its screens clear of the status bar. */
export function NavigationBar({ onClose, onBackNavigate, hideBackButton = false }: NavigationBarProps) {
  const { closeButtonColor } = useTheme().colors;
  return (
    <View style={styles.bar}>
      {!hideBackButton && <BackArrow fill={closeButtonColor} onPress={onBackNavigate} />}
      <CloseButton style={styles.close} onPress={onClose} />
    </View>
  );
}

/**
 * The automatic start margin on close takes up the free space, so the button stays at the far end
 * even when the arrow is hidden.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 18, paddingTop: 16, paddingBottom: 8 },
  close: { marginStart: 'auto' },
});
