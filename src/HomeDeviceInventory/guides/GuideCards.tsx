import { StyleSheet, View } from 'react-native';
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import { ContentSearchBar } from '@/content/ContentSearchBar';
import { HowTo, Lifestyle, Manuals, Troubleshooting, Videos } from '@/content/pictograms';
import { localize } from '@/localization/localize';
import { HalfCard } from '@/ui/cards/HalfCard';
import { HorizontalCard } from '@/ui/cards/HorizontalCard';
import { LoadingSpinner } from '@/ui/loading/LoadingSpinner';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { type GuideLists, useContentItems } from './useContentItems';

const searchPrompt = localize('LABEL')('What do you need help with?');

interface GuideCard {
  contentKey: keyof GuideLists;
  title: string;
  subtitle?: string;
  Picture: typeof Manuals;
}

const halfCards: GuideCard[] = [
  { contentKey: 'manuals', title: localize('LABEL')('User Manuals'), Picture: Manuals },
  { contentKey: 'videos', title: localize('LABEL')('Video Guides'), Picture: Videos },
];

const wideCards: GuideCard[] = [
  {
    contentKey: 'howTo',
    title: localize('LABEL')('How-To Guides'),
    subtitle: localize('LABEL')('Learn more about using your device'),
    Picture: HowTo,
  },
  {
    contentKey: 'troubleshooting',
    title: localize('LABEL')('Troubleshooting Guides'),
    subtitle: localize('LABEL')('Step-by-step instructions on solving common issues'),
    Picture: Troubleshooting,
  },
  {
    contentKey: 'lifestyle',
    title: localize('LABEL')('Tips & Tricks'),
    subtitle: localize('LABEL')('Articles on photography, social media, and more'),
    Picture: Lifestyle,
  },
];

interface GuideCardsProps {
  contentDevice: ContentDevice;
  onPressGuideCard: (title: string, guides: readonly ContentItem[]) => void;
}

/** One card for each kind of guide that the device has; without any, not even the search. */
export function GuideCards({ contentDevice, onPressGuideCard }: GuideCardsProps) {
  const { primary } = useTheme().colors;
  const content = useContentItems(contentDevice);
  if (content.type === 'InProgress')
    return <LoadingSpinner rate={600} radius={60} color={primary} style={styles.spinner} />;
  if (content.type === 'Failure') return null;

  const { lists } = content;
  const hasGuides = ({ contentKey }: GuideCard) => lists[contentKey].length > 0;
  const propsOf = ({ contentKey, title, Picture }: GuideCard) => ({
    icon: <Picture fill={primary} />,
    onPress: () => onPressGuideCard(title, lists[contentKey]),
  });
  const noGuideCards = ![...halfCards, ...wideCards].some(hasGuides);
  if (noGuideCards) return null;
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

const styles = StyleSheet.create({
  spinner: { height: 225 },
  // The full-screen search keeps clear of the screen's edges only when the bar has a style.
  search: { marginBottom: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { margin: -4, marginBottom: 12, gap: 8 },
});
