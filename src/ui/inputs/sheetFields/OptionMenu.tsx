/*
 * Shows a list of options in a modal menu layer at a given height in the window. A defined `top`
 * opens it, and the owner closes it by clearing `top` from `onChoose` or `onClose`. Choosing an
 * option doesn't close the menu by itself.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Touchable } from '../../accessibility/Touchable';
import { MenuLayer } from '../../modal/MenuLayer';
import { ModalWindow } from '../../modal/ModalWindow';
import { useDismissByBack } from '../../modal/useDismissByBack';
import { useDimensions } from '../../screen/useDimensions';
import { useColorsOnWhite } from '../../theme/useColorsOnWhite';

interface OptionMenuProps<Option> {
  /** Where the list begins in the window; closed without it. */
  top: number | undefined;
  options: readonly Option[];
  /**
   * Called twice per option, for the key and for the text, so it should be cheap and give distinct
   * labels.
   */
  labelExtractor: (option: Option) => string;
  onChoose: (option: Option) => void;
  onClose: () => void;
}

export function OptionMenu<Option>({ top, ...list }: OptionMenuProps<Option>) {
  // Runs while closed as well, with false, because hooks can't be called conditionally.
  useDismissByBack(top !== undefined, list.onClose);
  return (
    <ModalWindow isOpen={top !== undefined} onDismiss={list.onClose}>
      <Panel top={top ?? 0} {...list} />
    </ModalWindow>
  );
}

/**
 * Takes a `top` that is surely a number; the 0 passed while closed is just a filler.
 */
function Panel<Option>({
  top,
  options,
  labelExtractor,
  onChoose,
  onClose,
}: OptionMenuProps<Option> & { top: number }) {
  // Capping the start at two thirds and the height at one third keeps the end inside the window:
  // at a height of 840, a `top` of 700 becomes 560, and 280 remain for the list, which scrolls.
  const { height } = useDimensions().window;
  const { defaultTextColor } = useColorsOnWhite();

  return (
    <MenuLayer
      label="Options"
      onClose={onClose}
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
    </MenuLayer>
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
