/*
 * Stacks a card's title over an optional chip and leaves the bottom corner free for the thumb
 * buttons, which the card's container draws on top.
 */
import { StyleSheet, View } from 'react-native';
import { Caption1, Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { THUMB_SIZE } from './ThumbButtons';

interface ContentItemDetailsViewProps {
  title: string;
  subTitle?: string;
  titleMaxLines?: number;
  /** Cards that stand side by side stay equally high. */
  titleMinLines?: number;
}

/**
 * Sets both the title's line height and its minimum height, so the two stay in step: two minimum
 * lines reserve 2 * 22 = 44.
 */
const lineHeight = 22;

export const ContentItemDetailsView = ({
  title,
  subTitle,
  titleMaxLines = 3,
  titleMinLines = 1,
}: ContentItemDetailsViewProps) => (
  <View style={styles.details}>
    <Title3 numberOfLines={titleMaxLines} style={[styles.title, { minHeight: titleMinLines * lineHeight }]}>
      {title}
    </Title3>
    <View style={styles.besideThumbs}>{!!subTitle && <Chip numberOfLines={1}>{subTitle}</Chip>}</View>
  </View>
);

const Chip = styled(Caption1, {
  color: theme.colors.white,
  // White on the accent grey is too weak to be read at this size.
  backgroundColor: '#757575',
  fontWeight: '600',
  maxWidth: '100%',
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: 6,
  overflow: 'hidden',
});

/**
 * The end margin of 2 * 48 = 96 keeps the chip clear of both thumbs, and the minimum height keeps
 * their row open when there is no chip.
 */
const styles = StyleSheet.create({
  details: { flexGrow: 1, flexShrink: 1, justifyContent: 'space-between', padding: 16, paddingBottom: 4 },
  title: { fontSize: 16, lineHeight },
  besideThumbs: {
    minHeight: THUMB_SIZE,
    marginEnd: 2 * THUMB_SIZE,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
});
