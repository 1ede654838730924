/*
 * Heads a category's page with its covers. Mechanical breakdown is shown for every category,
 * accidental damage just for those that have it, and a category without devices gets a message
 * below them.
 */
import { View } from 'react-native';
import { styled, theme } from '@/ui/theme/styled';
import { Heading1Text } from '../ui/texts';
import { AccidentalDamage, BreakdownCoverage, commonPerils } from './sections';

const texts = {
  breakdown:
    'Protects your covered devices in case of power surge or mechanical breakdown after the manufacturer’s warranty expires',
  empty: 'You have 0 devices in this category!',
};

/**
 * A new array, so the shared list keeps its three entries for the single device's card. The four
 * here fill two rows of two at half width each.
 */
const perils = [...commonPerils, 'Wearables or Tablet Breaks'];

/** In two columns. */
const AccidentalDamageSection = () => (
  <AccidentalDamage perils={perils} perilStyle={{ width: '50%', minHeight: 40 }} />
);

/** What the devices of a category are covered for. */
export const CoverageHeader = (category: { hasDevices: boolean; accidentalDamageCover: boolean }) => (
  <Block>
    {category.accidentalDamageCover && <AccidentalDamageSection />}
    <BreakdownCoverage>{texts.breakdown}</BreakdownCoverage>
    {!category.hasDevices && (
      <Empty>
        <Heading1Text>{texts.empty}</Heading1Text>
      </Empty>
    )}
  </Block>
);

const Block = styled(View, { paddingHorizontal: 16, paddingTop: 24 });
const Empty = styled(View, {
  height: 150,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: theme.colors.backgroundPrimaryLight,
});
