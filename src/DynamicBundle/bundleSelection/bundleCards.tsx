/*
 * Draws the two kinds of card in the bundle list on top of the shared `SelectionCard`. Both get
 * their selected state from outside and report a tick through a callback, so they hold no state. A
 * bundle's card can also be pressed to see its details.
 */
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { Body1, Headline } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { SelectionCard } from '../parts/SelectionCard';
import { ServiceIcon } from '../parts/ServiceIcon';
import { More } from '../parts/serviceDrawings';
import { Emphasis } from '../parts/texts';
import type { ServiceBundle } from '../selection/bundleTypes';

/**
 * A bundle of four services shows three icons and the mark for more; one of three shows its icons
 * alone.
 */
const shownServices = 3;

interface BundleSelectionCardProps {
  bundle: ServiceBundle;
  isSelected: boolean;
  onPress: () => void;
  onSelect: () => void;
}

/**
 * `name` gives the checkbox the bundle's title as its accessible name, by which the tests find it.
 * The theme hook is called among the props, without a condition, so it runs in every render.
 */
export const BundleSelectionCard = ({ bundle, isSelected, onPress, onSelect }: BundleSelectionCardProps) => (
  <SelectionCard
    name={bundle.title}
    isSelected={isSelected}
    onPress={onPress}
    onValueChange={onSelect}
    checkboxColor={useTheme().colors.lightBackground}
  >
    <Headline>{bundle.title}</Headline>
    {/* The blank keeps the card's height when the mark moves. */}
    <Emphasis>{isSelected ? localize('TITLE')('Currently Active') : ' '}</Emphasis>
    <Body1>{bundle.description}</Body1>
    <Icons>
      {bundle.services.slice(0, shownServices).map(({ key }) => (
        <ServiceIcon key={key} serviceType={key} size={44} />
      ))}
      {bundle.services.length > shownServices && <More size={44} />}
    </Icons>
  </SelectionCard>
);

/**
 * The spread stands first, so the props written after it win. No `onPress` is passed and the
 * chevron is off, because there is no bundle whose details could be opened.
 */
export function CustomBundleCard(choice: { isSelected: boolean; onValueChange: () => void }) {
  const name = localize('TITLE')('Custom Bundle');
  return (
    <SelectionCard
      {...choice}
      name={name}
      showChevron={false}
      checkboxColor={useTheme().colors.lightBackground}
    >
      <Headline>{name}</Headline>
      <Body1>{localize('LABEL')('View all services available to select services with your credits.')}</Body1>
    </SelectionCard>
  );
}

const Icons = styled(View, { flexDirection: 'row', gap: 8, marginTop: 12 });
