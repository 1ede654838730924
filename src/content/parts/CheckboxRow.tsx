import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/ui/selection/Checkbox';
import { Body } from '@/ui/text/typography';

interface CheckboxRowProps {
  text: string;
  isSelected: boolean;
  onToggle: () => void;
}

/** A tap on the text ticks the box, too. Children stand after the text. */
export const CheckboxRow = ({
  text,
  isSelected,
  onToggle,
  children,
}: PropsWithChildren<CheckboxRowProps>) => (
  <View style={styles.row}>
    <Checkbox accessibilityLabel={text} isSelected={isSelected} onValueChange={onToggle} />
    <Body aria-hidden suppressHighlighting onPress={onToggle} style={styles.text}>
      {text}
    </Body>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  text: { flexShrink: 1 },
});
