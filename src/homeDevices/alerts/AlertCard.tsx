/*
 * Draws a pressable card with a title, a text and an optional icon, in a plain form and in one
 * with a chevron. The flag `hasChevron` decides both the arrow and the background colour, so the
 * two forms cannot be mixed.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Body, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface AlertCardProps {
  title: string;
  bodyText: string;
  icon?: ComponentType;
  onPress: () => void;
  testID: string;
}

/**
 * `card` holds what is left of the props, `onPress` and `testID`, and goes to `Card` as it is. A
 * new prop in `AlertCardProps` is passed on in the same way unless it is taken out here.
 */
export function AlertCard({
  title,
  bodyText,
  icon: Icon,
  hasChevron = false,
  ...card
}: AlertCardProps & { hasChevron?: boolean }) {
  const { cardBackgroundColor, cardViewColor } = useTheme().colors;
  return (
    <Card
      {...card}
      accessibilityLabel={title}
      accessibilityHint={bodyText}
      style={[styles.card, { backgroundColor: hasChevron ? cardBackgroundColor : cardViewColor }]}
    >
      <View style={styles.row}>
        {Icon && (
          <View style={styles.icon}>
            <Icon />
          </View>
        )}
        <View style={styles.texts}>
          <Title3>{title}</Title3>
          <Body>{bodyText}</Body>
        </View>
        {hasChevron && <Chevron size={30} style={styles.chevron} />}
      </View>
    </Card>
  );
}

/**
 * The flag comes after the spread, so it wins over anything in `props`.
 */
export const AlertCardWithChevron = (props: AlertCardProps) => <AlertCard {...props} hasChevron />;

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 24 },
  icon: { marginLeft: 24 },
  texts: { flex: 1, gap: 8, marginHorizontal: 16 },
  chevron: { alignSelf: 'center', marginRight: 8 },
});
