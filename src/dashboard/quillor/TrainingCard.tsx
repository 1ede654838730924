/*
 * Draws a card with one tappable row: icon, title and chevron. QuillorCard and QuillorScreen share
 * it and keep the tracking and the opening to themselves, in onPress.
 */
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { SubheadEmphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Made once for the module; made during a render, it would be a new component type each time and
 * React would remount the icon.
 */
const TrainingIcon = lineIcon(GraduationCap);

interface TrainingCardProps {
  title: string;
  onPress: () => void;
}

export function TrainingCard({ title, onPress }: TrainingCardProps) {
  const { cardViewColor, chevronColor } = useTheme().colors;
  return (
    <Card style={[styles.card, { backgroundColor: cardViewColor }]}>
      <Touchable onPress={onPress} style={styles.row}>
        <TrainingIcon fill={chevronColor} />
        <SubheadEmphasized style={styles.title}>{title}</SubheadEmphasized>
        <Chevron />
      </Touchable>
    </Card>
  );
}

/**
 * The title's flex takes the free width and so keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  card: { shadowOpacity: 0.14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 16 },
  title: { flex: 1, fontSize: 16 },
});
