/*
 * Shows the guide area of a device: a ring while the guides load, nothing if there are none, else
 * a search bar above the cards. Two constant tables describe the cards, and each entry names the
 * flag that decides whether it appears. The flags come in as props, so the component filters the
 * tables and holds no guide lists itself. A press hands the card's title and content key to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import type { ContentDevice } from '@/config/contentItem';
import { ContentSearchBar } from '@/content/ContentSearchBar';
import { HowTo, Lifestyle, Manuals, Troubleshooting, Videos } from '@/content/pictograms';
import { localize } from '@/localization/localize';
import { HalfCard } from '@/ui/cards/HalfCard';
import { HorizontalCard } from '@/ui/cards/HorizontalCard';
import { LoadingSpinner } from '@/ui/loading/LoadingSpinner';
import { useHold } from '@/ui/loading/Together';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ContentKey, ShownCards } from './useGuideContent';

const searchPrompt = localize('LABEL')('What do you need help with?');
const howToGuideTitle = localize('LABEL')('How-To Guides');
const troubleshootingTitle = localize('LABEL')('Troubleshooting Guides');

/**
 * Ties a card to its data by two names: `shownBy` is the flag that lets it appear, `contentKey`
 * the list that a press is about.
 */
interface GuideCard {
  contentKey: ContentKey;
  shownBy: keyof ShownCards;
  title: string;
  subtitle?: string;
  /**
   * The component itself, not an element, so that it can be drawn in the theme's colour at render
   * time.
   */
  Picture: typeof Manuals;
}

/**
 * These share one row. The order in the table is the order on the screen, and a card that is
 * filtered out leaves no gap in the list.
 */
const halfCards: GuideCard[] = [
  {
    contentKey: 'manualContent',
    shownBy: 'displayManuals',
    title: localize('LABEL')('User Manuals'),
    Picture: Manuals,
  },
  {
    contentKey: 'videoContent',
    shownBy: 'displayVideos',
    title: localize('LABEL')('Video Guides'),
    Picture: Videos,
  },
];

/**
 * These stand below one another, and unlike the half cards they show their subtitle.
 */
const wideCards: GuideCard[] = [
  {
    contentKey: 'howToContent',
    shownBy: 'displayHowTo',
    title: howToGuideTitle,
    subtitle: localize('LABEL')('Learn more about using your device'),
    Picture: HowTo,
  },
  {
    contentKey: 'troubleshootingContent',
    shownBy: 'displayTroubleshooting',
    title: troubleshootingTitle,
    subtitle: localize('LABEL')('Step-by-step instructions on solving common issues'),
    Picture: Troubleshooting,
  },
  {
    contentKey: 'lifestyleContent',
    shownBy: 'displayLifestyle',
    title: localize('LABEL')('Tips & Tricks'),
    subtitle: localize('LABEL')('Articles on photography, social media, and more'),
    Picture: Lifestyle,
  },
];

interface GuideCardsProps extends ShownCards {
  contentDevice: ContentDevice;
  onPressGuideCard: (card: Pick<GuideCard, 'title' | 'contentKey'>) => void;
}

/** Of the box in which a ring turns in their place, clear of what floats at the foot of the screen. */
export const guidesRing = { height: 225 };

/** One card for each kind of guide that the device has; without any, not even the search. */
export function GuideCards({ contentDevice, onPressGuideCard, ...shown }: GuideCardsProps) {
  const { primary } = useTheme().colors;
  // Has to stay above the early returns, because React needs the same hooks in the same order at
  // each render.
  useHold(shown.loadingGuidesContent);
  // Must be asked before `noGuideCards`: the lists are still empty during loading, so that flag is
  // true as well and the ring would never show.
  if (shown.loadingGuidesContent)
    return <LoadingSpinner rate={600} radius={60} color={primary} style={guidesRing} />;
  if (shown.noGuideCards) return null;

  // For the videos card this reads `shown.displayVideos`.
  const hasGuides = ({ shownBy }: GuideCard) => shown[shownBy];
  // Holds what both kinds of card take alike. The title is passed separately, as `label` to one
  // and `header` to the other.
  const propsOf = ({ contentKey, title, Picture }: GuideCard) => ({
    icon: <Picture fill={primary} />,
    onPress: () => onPressGuideCard({ title, contentKey }),
  });
  return (
    <>
      <ContentSearchBar
        style={styles.search}
        searchPrompt={searchPrompt}
        from="Device details screen"
        device={contentDevice}
      />
      <View style={styles.row}>
        {halfCards.filter(hasGuides).map((card) => (
          <HalfCard key={card.contentKey} label={card.title} {...propsOf(card)} />
        ))}
      </View>
      <View style={styles.column}>
        {wideCards.filter(hasGuides).map((card) => (
          <HorizontalCard
            key={card.contentKey}
            header={card.title}
            subHeader={card.subtitle}
            {...propsOf(card)}
          />
        ))}
      </View>
    </>
  );
}

/**
 * In the column `marginBottom` wins over `margin`: it reaches 4 beyond its place on the other
 * three sides and keeps 12 below.
 */
const styles = StyleSheet.create({
  // The full-screen search keeps clear of the screen's edges only when the bar has a style.
  search: { marginBottom: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { margin: -4, marginBottom: 12, gap: 8 },
});
