/*
 * Shows options as a menu in a modal window, open exactly while `top` is defined. A press on an
 * option goes to `onChoose`, while a press outside or a dismissal goes to `onClose`. The list
 * keeps no state of its own, so the owner has to clear `top` in both callbacks to close it.
 */
import { useRef } from 'react';
import { type HostInstance, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '../../accessibility/Touchable';
import { ModalWindow } from '../../modal/ModalWindow';
import { OutsideArea } from '../../modal/OutsideArea';
import { useDimensions } from '../../modal/useDimensions';
import { useDismissByBack } from '../../modal/useDismissByBack';
import { useModalFocus } from '../../modal/useModalFocus';
import { useColorsOnWhite } from '../../theme/useColorsOnWhite';

interface DropdownListProps<Option> {
  /** Where the list begins in the window; closed without it. */
  top: number | undefined;
  options: readonly Option[];
  /**
   * Gives both the visible text and the React key, so labels must differ within one list.
   */
  labelExtractor: (option: Option) => string;
  onChoose: (option: Option) => void;
  onClose: () => void;
}

/**
 * The back handler is told whether the list is open, as this component stays mounted while it is
 * closed.
 */
export function DropdownList<Option>({ top, ...list }: DropdownListProps<Option>) {
  useDismissByBack(top !== undefined, list.onClose);
  return (
    <ModalWindow isOpen={top !== undefined} onDismiss={list.onClose}>
      <Panel top={top ?? 0} {...list} />
    </ModalWindow>
  );
}

function Panel<Option>({
  top,
  options,
  labelExtractor,
  onChoose,
  onClose,
}: DropdownListProps<Option> & { top: number }) {
  // The panel starts no lower than two thirds down and is at most one third high, so it ends
  // inside the window: at a height of 900, a `top` of 750 becomes 600 and the list ends by 900.
  const { height } = useDimensions().window;
  const { defaultTextColor } = useColorsOnWhite();
  const layer = useRef<HostInstance>(null);
  // Focusable from code through `tabIndex` -1, yet no stop of its own in the tab order.
  const panel = useRef<HostInstance>(null);
  useModalFocus(layer, panel, true, onClose);
  return (
    <View ref={layer} role="dialog" aria-label="Options" style={StyleSheet.absoluteFill}>
      <OutsideArea onPress={onClose} />
      <View
        ref={panel}
        tabIndex={-1}
        accessibilityRole="menu"
        style={[styles.panel, { top: Math.min(top, (height * 2) / 3), maxHeight: height / 3 }]}
      >
        <ScrollView>
          {options.map((option) => (
            <Touchable
              key={labelExtractor(option)}
              accessibilityRole="menuitem"
              onPress={() => onChoose(option)}
              style={styles.option}
            >
              <Text style={[styles.text, { color: defaultTextColor }]}>{labelExtractor(option)}</Text>
            </Touchable>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    width: '90%',
    alignSelf: 'center',
    paddingVertical: 12,
    borderRadius: 5,
    backgroundColor: 'white',
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 4,
    shadowOpacity: 0.5,
    elevation: 3,
  },
  option: { paddingHorizontal: '5%', minHeight: 48, justifyContent: 'center' },
  text: { fontSize: 18, fontWeight: '400', lineHeight: 28 },
});
