/*
 * Draws a heading and a horizontal row of trending cards for items of any type. The caller
 * supplies functions that read the id, title, subtitle and image from an item, so nothing here
 * depends on its shape. Presses and thumbs go back to the caller with the item they belong to.
 */
import { Dimensions, FlatList, StyleSheet, View } from 'react-native';
import type { TrendingContentItemImage } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { Title3 } from '@/ui/text/typography';
import { TrendingContentItemCardView } from '../cards/TrendingContentItemCardView';

interface LatestTrendsProps<Item> {
  contentItems: readonly Item[];
  /**
   * Becomes the card's key, so it must be unique among contentItems.
   */
  id: (item: Item) => string;
  title: (item: Item) => string;
  /**
   * If left out, the card's subtitle is undefined.
   */
  subTitle?: (item: Item) => string | undefined;
  image: (item: Item) => TrendingContentItemImage | undefined;
  onContentItemPress: (item: Item) => void;
  onContentItemThumbsUp: (item: Item) => void;
  onContentItemThumbsDown: (item: Item) => void;
}

const heading = localize('TITLE')('Latest Trends');

export function LatestTrends<Item>({
  contentItems,
  id,
  title,
  subTitle,
  image,
  ...presses
}: LatestTrendsProps<Item>) {
  return (
    <View>
      <Title3 accessibilityRole="header">{heading}</Title3>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={contentItems}
        keyExtractor={(item) => id(item)}
        initialNumToRender={4}
        style={styles.row}
        contentContainerStyle={styles.cards}
        renderItem={({ item }) => (
          <View style={styles.box}>
            <TrendingContentItemCardView
              title={title(item)}
              subTitle={subTitle?.(item)}
              image={image(item)}
              onPress={() => presses.onContentItemPress(item)}
              onThumbsUp={() => presses.onContentItemThumbsUp(item)}
              onThumbsDown={() => presses.onContentItemThumbsDown(item)}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * Read once, when the module loads, as the styles below are built then too.
 */
const windowWidth = Dimensions.get('window').width;

/**
 * A window 400 wide gives cards of 400 * 0.8 = 320, so the next one peeks in at the edge. At 800
 * the factor is 0.4, which is 320 again, and two fit whole. Exactly 700 still takes 0.8.
 */
const styles = StyleSheet.create({
  // A scrolling row clips: it reaches over the list's margins and leaves room for the cards' shadows.
  row: { marginHorizontal: -16 },
  cards: { padding: 10 },
  box: { width: windowWidth * (windowWidth > 700 ? 0.4 : 0.8), margin: 6 },
});
