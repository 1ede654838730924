/*
 * Lays out a content card as a row, with an optional icon tile before the details. The card props
 * go on whole to the container, which takes the handlers, while the details get just the texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { type ContentCardProps, ContentItemCardContainerView } from './ContentItemCardContainerView';
import { ContentItemDetailsView } from './ContentItemDetailsView';

export function ContentItemCardView({ Icon, ...card }: ContentCardProps & { Icon?: () => ReactNode }) {
  // The tile appends 26 to this colour as a hex alpha, 38 of 255 or about 15%, so primary has to
  // be a six-digit hex colour.
  const { primary } = useTheme().colors;
  return (
    <ContentItemCardContainerView {...card}>
      <View style={styles.row}>
        {Icon && <View style={[styles.tile, { backgroundColor: `${primary}26` }]}>{Icon()}</View>}
        <ContentItemDetailsView title={card.title} subTitle={card.subTitle} />
      </View>
    </ContentItemCardContainerView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tile: {
    width: 60,
    height: 60,
    marginVertical: 16,
    marginStart: 16,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
