/*
 * Lays out a heading, ready-made cards and the vendor's blurb in one virtualized list, with the
 * support button beside it. Scrolling feeds a hook whose answer decides whether that button is
 * extended. The heading and the blurb are parts of the list, so they scroll with the cards and
 * stay when there are none.
 */
import { type ReactElement, useContext } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo, View } from 'react-native';
import { SupportButtonSlot } from '@/ui/screen/supportButton';
import { useScrolledToTop } from '@/ui/screen/useScrolledToTop';
import { Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { Blurb } from './Blurb';

interface CardListProps {
  heading: string;
  /** Each with a key. Only those near the window are drawn. */
  cards: ReactElement[];
  /**
   * Stands between the heading and the blurb when the array of cards has no items.
   */
  empty: ReactElement;
}

/**
 * The items are finished elements, so drawing one just hands it back. FlatList takes its row key
 * from the item's own key.
 */
const draw = ({ item }: ListRenderItemInfo<ReactElement>) => item;

/** A screen's body for a list that may be long. */
export function CardList({ heading, cards, empty }: CardListProps) {
  // The context holds a component, not an element; the capital letter lets JSX render it.
  const SupportButton = useContext(SupportButtonSlot);
  const [isAtTop, onScroll] = useScrolledToTop(undefined);
  return (
    <Screen>
      <FlatList
        data={cards}
        renderItem={draw}
        windowSize={7}
        onScroll={onScroll as FlatListProps<ReactElement>['onScroll']}
        scrollEventThrottle={16}
        ListHeaderComponent={<ListHeading accessibilityRole="header">{heading}</ListHeading>}
        ListEmptyComponent={empty}
        ListFooterComponent={<Blurb style={aboveSupportButton} />}
      />
      <SupportButton extended={isAtTop} isTabBarShown />
    </Screen>
  );
}

export const ListHeading = styled(Title2, { marginHorizontal: 16, marginTop: 24, marginBottom: 12 });
const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });
/**
 * Lets the end of the blurb be scrolled clear of the support button.
 */
const aboveSupportButton = { marginBottom: 96 };
