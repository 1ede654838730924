import { StyleSheet, View } from 'react-native';

const height = 30;

/** The sentence above it says the same in words. */
export function BarGraph({ total, value, color }: { total: number; value: number; color: string }) {
  const percent = total > 0 ? (Math.max(0, value) / total) * 100 : 0;
  return (
    <View style={styles.track} aria-hidden>
      <View testID="bar-graph-fill" style={[styles.fill, { width: `${percent}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height, borderRadius: height / 2, backgroundColor: '#e7e7e7', overflow: 'hidden' },
  fill: { height, minWidth: height, borderRadius: height / 2 },
});
