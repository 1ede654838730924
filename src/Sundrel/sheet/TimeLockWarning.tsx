/*
 * Warns that a coverage can't be changed or cancelled for a number of days, and names the date on
 * which that ends. Coverages without such a number get no box at all.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { keepsSize } from '@/ui/icons/icon';
import { isPresent } from '../data/bundlesOf';
import type { Coverage } from '../data/coverage';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';

export function TimeLockWarning({ coverage }: { coverage: Coverage }) {
  // The days decide alone whether the warning shows. The end date is optional: if it is missing,
  // the sentence ends without one, and if present, it is written in the device's locale.
  const { daysCoverageWillBeLocked: days, lockEndDate } = coverage;
  if (!isPresent(days)) return null;
  return (
    <View style={styles.box}>
      <TriangleAlert size={24} color={colors.warning} style={keepsSize} aria-hidden />
      <Text variant="body1" style={styles.text}>
        This services has a {days}-day time-lock commitment, you can change or cancel this service after{' '}
        <Text style={styles.date}>{lockEndDate?.toLocaleDateString()}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.warning,
    backgroundColor: colors.warningBackground,
  },
  text: { flex: 1, color: colors.onWarning },
  date: { fontWeight: 'bold' },
});
