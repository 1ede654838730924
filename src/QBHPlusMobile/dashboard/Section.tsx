import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Title2 } from '@/ui/text/typography';

interface SectionProps<CardProps> {
  title?: string;
  cards: readonly CardProps[];
  Card: ComponentType<CardProps>;
  cardContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Cards under a title; nothing at all where there are no cards. */
export function Section<CardProps extends object>({
  title,
  cards,
  Card,
  cardContainerStyle,
  style,
}: SectionProps<CardProps>) {
  if (cards.length === 0) return null;
  return (
    <View style={[styles.section, style]}>
      {!!title && (
        <Title2 accessibilityRole="header" style={styles.title}>
          {title}
        </Title2>
      )}
      <View style={[styles.cards, cardContainerStyle]}>
        {cards.map((card, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a list may hold the same card twice
          <Card key={index} {...card} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginVertical: 8 },
  title: { margin: 16 },
  cards: { marginHorizontal: 16 },
});
