/*
 * Puts a radio button and its title in one row; whether it is selected is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '@/ui/selection/RadioButton';
import { Headline } from '@/ui/text/typography';

interface RadioButtonContainerProps {
  title: string;
  selected: boolean;
  onCheckChange: (isSelected: boolean) => void;
}

/**
 * The title also serves as the button's accessibility label, because the visible text is a
 * separate element.
 */
export const RadioButtonContainer = ({ title, selected, onCheckChange }: RadioButtonContainerProps) => (
  <View style={styles.row}>
    <RadioButton accessibilityLabel={title} isSelected={selected} onValueChange={onCheckChange} />
    <Headline style={styles.title}>{title}</Headline>
  </View>
);

/**
 * The title takes the remaining width, so a long one wraps beside the button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  title: { flex: 1 },
});
