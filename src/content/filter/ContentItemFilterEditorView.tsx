/*
 * Draws the filter editor as a bottom sheet, with reset and close in its header, a group of
 * toggles below and an apply button at the end. It holds no state: the selection, the visibility
 * and whether applying is possible come in as props, and presses go out through callbacks. The
 * exported view takes what the sheet needs and passes its props on to the content, which hands
 * them to the toggles.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Separator } from '@/ui/text/Separator';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { dismissingBackdrop } from '../parts/dismissingBackdrop';
import { ContentItemFilterToggleView } from './ContentItemFilterToggleView';

interface EditorContentProps {
  /**
   * Each value is also a React key, so the list must be free of duplicates.
   */
  items: readonly string[];
  /**
   * Matched to `items` by value. One that is missing from `items` has no toggle.
   */
  selectedItems: readonly string[];
  itemText: (value: string) => string;
  canApply: boolean;
  /**
   * Called for selected and unselected values alike, so the caller has to decide which way to
   * toggle.
   */
  onItemPress: (value: string) => void;
  onApply: () => void;
  /** In the order of `items`. */
  itemTestIDs?: readonly string[];
  applyButtonTestID?: string;
}

interface ContentItemFilterEditorViewProps extends EditorContentProps {
  isVisible: boolean;
  /**
   * Serves both the close button and the sheet's own way of being dismissed.
   */
  onDismiss: () => void;
  onReset: () => void;
  dismissButtonTestID?: string;
  resetButtonTestID?: string;
}

const texts = {
  title: localize('LABEL')('Filters'),
  reset: localize('BUTTON')('Reset'),
  apply: localize('BUTTON')('Apply'),
};

/**
 * The theme hook sits inside the JSX, but it runs in every render without a condition, as React
 * requires.
 */
const ContentItemFilterResetButton = (button: { onPress: () => void; testID?: string }) => (
  <Touchable {...button}>
    <Callout style={{ color: useTheme().colors.primary }}>{texts.reset}</Callout>
  </Touchable>
);

/**
 * With the items MUSIC and PHOTOS and only PHOTOS selected, the second toggle alone is drawn as
 * selected. The test ids may be left out or be fewer than the items; a toggle without one gets
 * undefined.
 */
const ContentItemFilterToggleGroupView = ({
  items,
  selectedItems,
  itemText,
  onItemPress,
  itemTestIDs,
}: EditorContentProps) => (
  <ScrollView contentContainerStyle={styles.toggles}>
    {items.map((value, index) => (
      <ContentItemFilterToggleView
        key={value}
        testID={itemTestIDs?.[index]}
        text={itemText(value)}
        isSelected={selectedItems.includes(value)}
        onPress={() => onItemPress(value)}
      />
    ))}
  </ScrollView>
);

/**
 * The separators and the apply button are outside the scroll view, so they stay in place while a
 * long group of toggles scrolls between them.
 */
function ContentItemFilterEditorContentView(props: EditorContentProps) {
  const { separator } = useTheme().colors;
  return (
    <>
      <Separator color={separator} />
      <ContentItemFilterToggleGroupView {...props} />
      <Separator color={separator} />
      <View style={styles.apply}>
        <DarkButton
          title={texts.apply}
          disabled={!props.canApply}
          onPress={props.onApply}
          testID={props.applyButtonTestID}
        />
      </View>
    </>
  );
}

export function ContentItemFilterEditorView(props: ContentItemFilterEditorViewProps) {
  const { colors } = useTheme();
  // Keeps the apply button clear of the system's area at the bottom of the screen. The inset is
  // known only while drawing, so it can't be part of the static styles.
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <BottomSheet
      {...dismissingBackdrop}
      isVisible={props.isVisible}
      onDismiss={props.onDismiss}
      header={{
        title: texts.title,
        leftButton: <ContentItemFilterResetButton onPress={props.onReset} testID={props.resetButtonTestID} />,
        rightButton: <CloseButton onPress={props.onDismiss} testID={props.dismissButtonTestID} />,
      }}
      style={[styles.sheet, { paddingBottom, backgroundColor: colors.bottomViewColor }]}
    >
      <ContentItemFilterEditorContentView {...props} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 13, borderTopRightRadius: 13 },
  toggles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16 },
  apply: { paddingHorizontal: 16, paddingVertical: 4 },
});
