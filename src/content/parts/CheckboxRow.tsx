/*
 * Draws a checkbox with its text in a row that can be pressed as a whole. The text is hidden from
 * screen readers because the checkbox already carries it as its label.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/ui/selection/Checkbox';
import { ControlRow } from '@/ui/selection/ControlRow';
import { Body } from '@/ui/text/typography';

interface CheckboxRowProps {
  text: string;
  isSelected: boolean;
  /**
   * Gets no value: the owner flips isSelected itself.
   */
  onToggle: () => void;
}

/** Children stand after the text. */
export const CheckboxRow = ({
  text,
  isSelected,
  onToggle,
  children,
}: PropsWithChildren<CheckboxRowProps>) => (
  <ControlRow onPress={onToggle} style={styles.row}>
    <Checkbox accessibilityLabel={text} isSelected={isSelected} onValueChange={onToggle} />
    <Body aria-hidden style={styles.text}>
      {text}
    </Body>
    {children}
  </ControlRow>
);

/**
 * Shrinking lets a long text wrap and leaves room for the children.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 12, minHeight: 48 },
  text: { flexShrink: 1 },
});
