/*
 * Lists the given items in a modal overlay placed just under the top safe area. It keeps no state:
 * it is visible for as long as it is mounted, so the caller has to take it away after a choice or
 * a cancel.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/ui/accessibility/Touchable';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body } from '@/ui/text/typography';

interface MenuItem {
  /**
   * Serves as the React key, so it has to be unique within one menu.
   */
  id: string;
  label: string;
}

interface ContextMenuProps {
  name: string;
  items: readonly MenuItem[];
  /**
   * Gets the whole item that was tapped. The menu doesn't close by itself.
   */
  onChoose: (item: MenuItem) => void;
  onCancel: () => void;
}

/** A popup menu over the right end of the header. */
export const ContextMenu = ({ name, items, onChoose, onCancel }: ContextMenuProps) => (
  <ModalOverlay
    visible
    shouldUseModal
    onDismiss={onCancel}
    role="dialog"
    accessibilityLabel={name}
    style={[styles.menu, { top: useSafeAreaInsets().top + 8 }]}
  >
    <View role="menu" accessibilityLabel={name}>
      {items.map((item) => (
        <Touchable
          key={item.id}
          accessibilityRole="menuitem"
          onPress={() => onChoose(item)}
          style={styles.item}
        >
          <Body>{item.label}</Body>
        </Touchable>
      ))}
    </View>
  </ModalOverlay>
);

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: 8, minWidth: 196, borderRadius: 4 },
  item: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
});
