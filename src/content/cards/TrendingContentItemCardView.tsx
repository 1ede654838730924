/*
 * Draws a trending item as a card with a wide picture above its title and subtitle. The image prop
 * is split off for the hook, which picks the address to show, and the other props go on to the
 * container. The picture's load events return to the hook, which may then swap the address.
 */
import { Image, StyleSheet } from 'react-native';
import type { TrendingContentItemImage } from '@/config/contentItem';
import { type ContentCardProps, ContentItemCardContainerView } from './ContentItemCardContainerView';
import { ContentItemDetailsView } from './ContentItemDetailsView';
import { useTrendingItemImage } from './useTrendingItemImage';

export function TrendingContentItemCardView({
  image,
  ...card
}: ContentCardProps & { image?: TrendingContentItemImage }) {
  const { imageUrl, onLoadStart, onLoadEnd, onLoadError } = useTrendingItemImage(image);
  return (
    <ContentItemCardContainerView {...card}>
      <Image
        testID="trending-picture"
        source={{ uri: imageUrl }}
        style={styles.picture}
        accessibilityIgnoresInvertColors
        onLoadStart={onLoadStart}
        onLoadEnd={onLoadEnd}
        onError={onLoadError}
      />
      <ContentItemDetailsView
        title={card.title}
        subTitle={card.subTitle}
        titleMaxLines={2}
        titleMinLines={2}
      />
    </ContentItemCardContainerView>
  );
}

/**
 * The height follows from the width: a picture 350 wide is 140 high.
 */
const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 2.5 } });
