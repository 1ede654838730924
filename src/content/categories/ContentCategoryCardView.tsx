/*
 * Turns a category name into a card with its title, description and pictogram, looked up in one
 * table. The caller decides by isExpanded whether the card stands alone at full width or shares a
 * row with another.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { CategoryCard } from '@/ui/cards/CategoryCard';
import { HowTo, Lifestyle, Manuals, Troubleshooting, Tutorial, Videos } from '../pictograms';
import type { ContentCategoryName } from './ContentCategory';

/**
 * Needs an entry for each ContentCategoryName: the lookup below takes its result apart at once, so
 * a missing one would throw while rendering.
 */
const cards = {
  MANUALS: {
    title: localize('TITLE')('User Manuals'),
    description: localize('LABEL')('Product info from your device manufacturer'),
    Icon: Manuals,
  },
  VIDEOS: {
    title: localize('TITLE')('Videos'),
    description: localize('LABEL')('Optimize your device with personalized tips and guides'),
    Icon: Videos,
  },
  HOWTO: {
    title: localize('TITLE')('How-To Guides'),
    description: localize('LABEL')('Learn more about using your device'),
    Icon: HowTo,
  },
  TROUBLESHOOTING: {
    title: localize('TITLE')('Troubleshooting Guides'),
    description: localize('LABEL')('Step-by-step instructions on solving common issues'),
    Icon: Troubleshooting,
  },
  LIFESTYLE: {
    title: localize('TITLE')('Lifestyle Content'),
    description: localize('LABEL')('Articles on photography, social media, and more'),
    Icon: Lifestyle,
  },
  TUTORIAL: {
    title: localize('TITLE')('How-To Guides and Troubleshoot'),
    description: localize('LABEL')('Solve issues and learn more about your device'),
    Icon: Tutorial,
  },
};

interface ContentCategoryCardViewProps {
  category: ContentCategoryName;
  onPress: () => void;
  /**
   * Governs the text as well as the layout: a card that isn't expanded loses its description and
   * gets flex 1, so that neighbours in a row split the width.
   */
  isExpanded: boolean;
  cardTestID?: string;
}

export function ContentCategoryCardView({
  category,
  onPress,
  isExpanded,
  cardTestID,
}: ContentCategoryCardViewProps) {
  const { title, description, Icon } = cards[category];
  // The handler is wrapped so that it runs without arguments, whatever the card passes on a press.
  return (
    <CategoryCard
      testID={cardTestID}
      title={title}
      description={isExpanded ? description : ''}
      icon={Icon}
      expanded={isExpanded}
      onPress={() => onPress()}
      style={[styles.card, !isExpanded && styles.share]}
    />
  );
}

/**
 * In a row 360 wide, two sharing cards give up 16 to their margins and are 172 wide each.
 */
const styles = StyleSheet.create({ card: { minHeight: 150, margin: 4 }, share: { flex: 1 } });
