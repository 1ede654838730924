/*
 * Sums up a bundle by its name and a row of pictures for the services it includes. Unselected
 * coverages are dropped before the list is cut to length, so they don't use up places: of eight
 * coverages with six selected, the first five selected ones are shown.
 */
import { StyleSheet, View } from 'react-native';
import type { CoverageBundle } from '../data/coverage';
import { Picture } from '../kit/Picture';
import { Text } from '../kit/Text';

const maxCoverageDisplayed = 5;

/** Of a bundle's services the cart takes only the selected ones. */
const includedIn = ({ coverages }: CoverageBundle) =>
  coverages.filter(({ isSelected }) => isSelected).slice(0, maxCoverageDisplayed);

export const BundleCoverages = ({ bundle }: { bundle: CoverageBundle }) => (
  <View style={styles.summary}>
    <Text variant="body">{bundle.productName}</Text>
    <Text variant="body1">What's included:</Text>
    <View style={styles.row}>
      {includedIn(bundle).map(({ productCode, productName, imageUrl }) => (
        <View key={productCode} style={styles.coverage}>
          <Picture uri={imageUrl} size={36} />
          {/* Services differ by the size at the end of their names. */}
          <Text variant="caption" numberOfLines={3} style={styles.name}>
            {productName}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Columns share the width equally, so fewer services get wider columns. The small type leaves room
 * for three lines of a name in a narrow one.
 */
const styles = StyleSheet.create({
  summary: { padding: 16, gap: 4 },
  row: { flexDirection: 'row', gap: 6, marginTop: 8 },
  coverage: { flex: 1, alignItems: 'center', gap: 4 },
  name: { fontSize: 10, lineHeight: 13, textAlign: 'center' },
});
