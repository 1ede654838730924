/*
 * Draws a category's row in the restore selection, and the lines that sum up sizes below the list.
 * A row keeps no tick of its own: it reports what the user wants and shows what the parent hands
 * back, so a refused permission leaves the box as it was.
 */
import { StyleSheet, View } from 'react-native';
import type { Category } from '@/config/backupCategories';
import { localize } from '@/localization/localize';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Checkbox } from '@/ui/selection/Checkbox';
import { ControlRow } from '@/ui/selection/ControlRow';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Separator } from '@/ui/text/Separator';
import { Body1, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { categoryNameLocalized, isCategoryOfSizeType } from '../../permissions/categories';
import { Row, rowStyle } from '../../settings/Row';
import type { Amounts } from './useCloudContent';

interface CategoryItemProps extends Amounts {
  dataType: Category;
  selected: boolean;
  loading: boolean;
  /**
   * Gets the wanted state, not a signal to toggle.
   */
  onCheckChange: (selected: boolean) => void;
}

/**
 * The row asks for the opposite of `selected`, the checkbox passes its new value, and both reach
 * the same callback. A size appears only once loading has ended, and only for categories measured
 * by size.
 */
export function CategoryItem({ dataType, count, size, selected, loading, onCheckChange }: CategoryItemProps) {
  const { primary } = useTheme().colors;
  const name = categoryNameLocalized(dataType);
  return (
    <>
      <ControlRow onPress={() => onCheckChange(!selected)} style={rowStyle}>
        <View style={styles.texts}>
          <Headline>{[count, name].join(' ')}</Headline>
          {loading && (
            <View style={styles.loading}>
              <BusyIndicator aria-hidden size="small" color={primary} />
              <Body1>{localize('LABEL')('Loading')}</Body1>
            </View>
          )}
          {!loading && isCategoryOfSizeType(dataType) && <Body1>{formatBytesForSNCR(size, 2)}</Body1>}
        </View>
        <Checkbox accessibilityLabel={name} isSelected={selected} onValueChange={onCheckChange} />
      </ControlRow>
      <Separator />
    </>
  );
}

/**
 * `accessible` groups title and size, so a screen reader reads them as one element.
 */
export const SizeDescription = ({ title, size }: { title: string; size: number }) => (
  <Row accessible style={styles.size}>
    <Headline style={styles.texts}>{title}</Headline>
    <Headline>{formatBytesForSNCR(size, 2)}</Headline>
  </Row>
);

/**
 * `texts` takes the free width and so pushes the checkbox or the size to the far edge.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  size: { minHeight: 0, paddingTop: 12, paddingBottom: 0 },
});
