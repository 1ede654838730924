/*
 * Draws one device that can be added as a card with its icon, name, optional detail and a
 * checkbox. The card keeps no state: `selected` comes from the parent, and each change goes back
 * through `onSelected`.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Checkbox } from '@/ui/selection/Checkbox';
import { ControlRow } from '@/ui/selection/ControlRow';
import { Body, Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CategoryIcon } from '../categories/CategoryIcon';
import type { DeviceRow } from './useDeviceSelections';

interface ResultCardProps extends Omit<DeviceRow, 'node'> {
  selected: boolean;
  onSelected: (isSelected: boolean) => void;
}

/**
 * There are two ways to change the tick: pressing the row sends the opposite of `selected`, while
 * the checkbox sends the value it reports. Both pass the new state and not a toggle signal, which
 * is what `toggle` of `useDeviceSelections` stores.
 */
export function ResultCard({ type, name, detail, selected, onSelected }: ResultCardProps) {
  const { colors } = useTheme();
  return (
    <Card style={[styles.card, { backgroundColor: colors.cardViewColor }]}>
      <ControlRow onPress={() => onSelected(!selected)} style={styles.row}>
        <CategoryIcon category={type} color={colors.primary} />
        <View style={styles.texts}>
          <Subhead>{name}</Subhead>
          {detail ? <Body style={{ color: colors.carouselInfoTextColor }}>{detail}</Body> : null}
        </View>
        <Checkbox accessibilityLabel={name} isSelected={selected} onValueChange={onSelected} />
      </ControlRow>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 8 },
  row: { alignItems: 'center', gap: 12, padding: 12, paddingRight: 20 },
  texts: { flex: 1 },
});
