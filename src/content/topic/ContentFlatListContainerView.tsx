/*
 * Draws a topic's guides as tappable rows, with a bar after them for requesting content. It holds
 * no state: the parent chooses the guides, and taps go back to it through the callbacks in the
 * props.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { ContentItem } from '@/config/contentItem';
import { Touchable } from '@/ui/accessibility/Touchable';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ContentItemListView, keyById } from '../lists/ContentItemListView';
import { ContentListFeedbackSnackbar, letUsKnow } from '../search/ContentListFeedbackSnackbar';
import { ContentSearchCategoryIcon } from '../search/ContentSearchCategoryIcon';

/**
 * The memoised component compares these props shallowly, so it skips a redraw only while the array
 * and both callbacks stay the same objects.
 */
export interface TopicListProps {
  korvelHowToContentItems: readonly ContentItem[];
  onItemPress: (item: ContentItem) => void;
  onRequestContentPress: () => void;
}

/**
 * Defined outside the render so that it stays one component type; a function made anew in each
 * render would have React remount the dividers.
 */
const Divider = () => <FlatListDivider isCentered />;

/** Isn't drawn again for each letter that is typed above it. */
export const ContentFlatListContainerView = memo(function TopicList(props: TopicListProps) {
  const { primary } = useTheme().colors;
  return (
    <>
      <ContentItemListView
        items={props.korvelHowToContentItems}
        keyFor={keyById}
        separator={Divider}
        renderItem={(item) => (
          <Touchable onPress={() => props.onItemPress(item)} style={styles.row}>
            <ContentSearchCategoryIcon category="how-to" color={primary} />
            <Body numberOfLines={2} style={styles.title}>
              {item.title}
            </Body>
          </Touchable>
        )}
      />
      <ContentListFeedbackSnackbar {...letUsKnow} onActionTapped={props.onRequestContentPress} />
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  title: { flex: 1 },
});
