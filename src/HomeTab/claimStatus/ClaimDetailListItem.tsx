/*
 * Draws a title above its detail, with an optional icon at the far end of the row. The same
 * content goes into a plain view or a touchable one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body1, Headline } from '@/ui/text/typography';

interface ClaimDetailListItemProps {
  title: string;
  detail: string;
  icon?: ReactNode;
  onPress?: () => void;
}

export function ClaimDetailListItem({ title, detail, icon, onPress }: ClaimDetailListItemProps) {
  const content = (
    <>
      <View style={styles.texts}>
        <Headline>{title}</Headline>
        <Body1>{detail}</Body1>
      </View>
      {icon}
    </>
  );
  // Without an action the row must not react to a press, so it gets no touchable.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable style={styles.row} onPress={onPress}>
      {content}
    </Touchable>
  );
}

/**
 * The texts may shrink, so a long address wraps instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  texts: { flexShrink: 1 },
});
