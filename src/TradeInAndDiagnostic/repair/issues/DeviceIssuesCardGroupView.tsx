/*
 * Splits the diagnostic groups into cards that can be pressed and cards, under a heading, for
 * those that have passed. The parent owns the list of passed groups. A group missing from it lands
 * in the upper part, whether its tests went wrong or were never run.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { CategoryCard, type CategoryPictureProps } from '@/ui/cards/CategoryCard';
import { Headline } from '@/ui/text/typography';
import { type DiagnosticGroup, diagnosticGroups } from '../../runner/testRun';
import { getLocalizedDiagnosticGroupName } from '../groupNames';
import { DiagnosticIcon } from './DiagnosticIcon';

const inGoodCondition = localize('LABEL')('These items are in good working condition:');

interface CardGroupProps {
  passedGroups: readonly DiagnosticGroup[];
  onGroupPress: (group: DiagnosticGroup) => void;
}

/** The groups that can be tested, and below them those that have passed. */
export function DeviceIssuesCardGroupView({ passedGroups, onGroupPress }: CardGroupProps) {
  // Keeps the order of `diagnosticGroups`, while the passed cards follow the order of the prop.
  const withIssues = diagnosticGroups.filter((group) => !passedGroups.includes(group));
  return (
    <>
      <View style={styles.cards}>
        {withIssues.map((group) => (
          <DeviceIssuesCardView key={group} group={group} onPress={() => onGroupPress(group)} />
        ))}
      </View>
      {passedGroups.length > 0 && (
        <>
          <Headline accessibilityRole="header">{inGoodCondition}</Headline>
          <View testID="passed-groups" style={styles.cards}>
            {passedGroups.map((group) => (
              <DeviceIssuesCardView key={group} group={group} showCheckMark />
            ))}
          </View>
        </>
      )}
    </>
  );
}

interface CardProps {
  group: DiagnosticGroup;
  /**
   * Left out for a passed group, whose card therefore leads nowhere.
   */
  onPress?: () => void;
  showCheckMark?: boolean;
}

function DeviceIssuesCardView({ group, ...card }: CardProps) {
  // The card gets the same function until the group changes; a new one on each render would look
  // like a changed icon.
  const icon = useCallback(
    (picture: CategoryPictureProps) => <DiagnosticIcon diagnosticGroup={group} {...picture} />,
    [group],
  );
  const title = getLocalizedDiagnosticGroupName(group, true);
  return <CategoryCard {...card} title={title} icon={icon} style={styles.card} />;
}

/**
 * Two cards of 40% fit in a row and a third wraps. They grow to at most 48%, so a lone last card
 * doesn't fill the row.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  card: { minHeight: 150, flexGrow: 1, width: '40%', maxWidth: '48%' },
});
