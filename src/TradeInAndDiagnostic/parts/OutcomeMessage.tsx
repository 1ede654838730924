/*
 * Stacks a picture, a header and an optional text. The picture comes as a finished element, so its
 * size and its handling by screen readers are settled by whoever supplies it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Title2 } from '@/ui/text/typography';

interface OutcomeMessageProps {
  picture: ReactNode;
  title: string;
  text?: string;
}

export const OutcomeMessage = ({ picture, title, text }: OutcomeMessageProps) => (
  <View style={styles.message}>
    {picture}
    <Title2 accessibilityRole="header" style={styles.centred}>
      {title}
    </Title2>
    {text && <Body style={styles.centred}>{text}</Body>}
  </View>
);

const styles = StyleSheet.create({
  message: { gap: 12, marginBottom: 8 },
  centred: { textAlign: 'center' },
});
