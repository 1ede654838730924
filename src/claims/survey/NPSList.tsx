/*
 * Shows a scale as a radio group and hands over the chosen item once the user presses Next. The
 * rows are built from low, high and labels on every render, while the choice is kept in state. A
 * press on a row only replaces that choice; nothing leaves the component before onSubmit.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { RadioIcon } from '@/ui/icons/radioIcons';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { Body, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { buildNPSListData, type NPSLabel, type NPSListItem } from './buildNPSListData';
import { SurveyButton } from './SurveyButton';

export interface NPSScale {
  header: string;
  low: number;
  high: number;
  labels: readonly NPSLabel[];
}

interface NPSListProps extends NPSScale {
  onSubmit: (item: NPSListItem) => void;
  sort?: 'ascending' | 'descending';
}

/** A question that is answered with one rating of a scale. */
export function NPSList({ header, low, high, labels, onSubmit, sort = 'descending' }: NPSListProps) {
  const { primary, lightBackground } = useTheme().colors;
  // Undefined until the first press. The button tests this object and not its rating, so a chosen
  // 0 enables Next as well.
  const [chosen, choose] = useState<NPSListItem>();
  const items = buildNPSListData(low, high, labels);
  // reverse works in place, but buildNPSListData returns a new array on each render, so the order
  // doesn't flip back at the next one. A scale from 0 to 10 starts with 10 here.
  if (sort === 'descending') items.reverse();
  return (
    <View style={[styles.screen, { backgroundColor: lightBackground }]}>
      <ScrollView style={styles.list}>
        <Title2 accessibilityRole="header" style={styles.header}>
          {header}
        </Title2>
        <FlatListDivider margin={0} />
        <View role="radiogroup" aria-label={header}>
          {items.map((item) => {
            const { rating, label } = item;
            // Compared by rating, since the items are new objects after each render and the chosen
            // one comes from an earlier render. The ratings of a scale are distinct, so at most
            // one row is checked.
            const checked = rating === chosen?.rating;
            return (
              <Fragment key={rating}>
                <Touchable
                  accessibilityRole="radio"
                  accessibilityState={{ checked }}
                  testID={`item-${rating}`}
                  style={styles.row}
                  onPress={() => choose(item)}
                >
                  <RadioIcon fill={primary} isSelected={checked} />
                  <Body style={styles.text}>{label ? `${rating} - ${label}` : rating}</Body>
                </Touchable>
                <FlatListDivider margin={0} />
              </Fragment>
            );
          })}
        </View>
      </ScrollView>
      <SurveyButton
        title={localize('BUTTON')('Next')}
        testID="next-btn"
        disabled={!chosen}
        onPress={() => chosen && onSubmit(chosen)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The button follows right after a short list, and stays in sight beneath a long one.
  list: { flexGrow: 0 },
  header: { margin: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44, paddingHorizontal: 16 },
  text: { flex: 1, marginVertical: 8 },
});
