import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { insets } from '@/ui/modal/insets';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Separator } from '@/ui/text/Separator';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { dismissingBackdrop } from '../dismissingBackdrop';
import { ContentItemFilterToggleView } from './ContentItemFilterToggleView';

interface ContentItemFilterEditorViewProps {
  isVisible: boolean;
  items: readonly string[];
  selectedItems: readonly string[];
  itemText: (value: string) => string;
  canApply: boolean;
  onItemPress: (value: string) => void;
  onDismiss: () => void;
  onReset: () => void;
  onApply: () => void;
}

const texts = {
  title: localize('LABEL')('Filters'),
  reset: localize('BUTTON')('Reset'),
  apply: localize('BUTTON')('Apply'),
};

const ContentItemFilterResetButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <Callout style={{ color: useTheme().colors.primary }}>{texts.reset}</Callout>
  </Touchable>
);

const ContentItemFilterToggleGroupView = ({
  items,
  selectedItems,
  itemText,
  onItemPress,
}: ContentItemFilterEditorViewProps) => (
  <ScrollView contentContainerStyle={styles.toggles}>
    {items.map((value) => (
      <ContentItemFilterToggleView
        key={value}
        text={itemText(value)}
        isSelected={selectedItems.includes(value)}
        onPress={() => onItemPress(value)}
      />
    ))}
  </ScrollView>
);

export function ContentItemFilterEditorView(props: ContentItemFilterEditorViewProps) {
  const { colors } = useTheme();
  return (
    <BottomSheet
      {...dismissingBackdrop}
      isVisible={props.isVisible}
      onDismiss={props.onDismiss}
      header={{
        title: texts.title,
        leftButton: <ContentItemFilterResetButton onPress={props.onReset} />,
        rightButton: <CloseButton onPress={props.onDismiss} />,
      }}
      style={[styles.sheet, { backgroundColor: colors.bottomViewColor }]}
    >
      <Separator color={colors.separator} />
      <ContentItemFilterToggleGroupView {...props} />
      <Separator color={colors.separator} />
      <View style={styles.apply}>
        <DarkButton title={texts.apply} disabled={!props.canApply} onPress={props.onApply} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 13, borderTopRightRadius: 13, paddingBottom: insets.bottom },
  toggles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16 },
  apply: { paddingHorizontal: 16, paddingVertical: 4 },
});
