/*
 * Draws the thumbnails of a backup as a grid of square tiles, or the same grid with placeholder
 * icons below an error text. Both views share the tile and grid styles, and neither holds state. A
 * tile takes 31% of the width plus 1.15% on either side, so three of them fill 99.9% of a row and
 * a fourth wraps.
 */
import ImageOff from 'lucide-react-native/icons/image-off';
import { Image, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');
const Placeholder = lineIcon(ImageOff);
/**
 * Doubles as the keys of the placeholder tiles and, through its length, as the position of the
 * overlay that counts the rest.
 */
const tiles = [1, 2, 3, 4, 5, 6];

export function MediaView({ images, mediaCount }: { images: string[]; mediaCount: number }) {
  // `black` has to be a six-digit hex colour, since the overlay appends 50 to it as an alpha byte:
  // 80 of 255, about 31% opaque.
  const { black, white } = useTheme().colors;
  // A count of 20 gives 14, so the sixth tile reads "+14" above "More"; a count of 6 or less gives
  // no overlay.
  const more = mediaCount - tiles.length;
  const moreText = `+${more}\n${label('More')}`;
  return (
    <>
      <Body1>{label('From your most recent backup')}</Body1>
      <View style={styles.grid}>
        {images.map((uri, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two photos may look the same
          <Tile key={index}>
            <Image aria-hidden source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
            {more > 0 && index === tiles.length - 1 && (
              <View style={[styles.more, { backgroundColor: `${black}50` }]}>
                <Headline style={{ color: white, textAlign: 'center' }}>{moreText}</Headline>
              </View>
            )}
          </Tile>
        ))}
      </View>
    </>
  );
}

export function ErrorMediaView() {
  const { darkGray } = useTheme().colors;
  return (
    <>
      <Body1>
        {label(
          'Unable to retrieve your thumbnails. Your issue was logged for analysis. Please try again later.',
        )}
      </Body1>
      <View style={styles.grid}>
        {tiles.map((tile) => (
          <Tile key={tile}>
            <Placeholder width={32} height={32} fill={darkGray} />
          </Tile>
        ))}
      </View>
    </>
  );
}

/**
 * Without `as const` the values would widen to string and no longer fit the style types they are
 * spread into.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const Tile = styled(View, {
  ...centred,
  width: '31%',
  margin: '1.15%',
  aspectRatio: 1,
  borderRadius: 5,
  overflow: 'hidden',
  backgroundColor: theme.colors.disabledGrey,
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  more: { ...StyleSheet.absoluteFill, ...centred },
});
