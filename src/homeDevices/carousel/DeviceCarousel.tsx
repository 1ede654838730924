/*
 * Shows a row of names that scrolls sideways and snaps, with a bar under the active one. Each name
 * reports its width on layout; once all are known, `calculateOffsets` turns them into snap
 * positions, which `useBandScroll` combines with the index. The index belongs to the parent and
 * changes through `setIndex`. Until the widths are complete there are no offsets and no bar.
 */
import { useMemo, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { calculateOffsets } from './offsets';
import { Swoop } from './Swoop';
import { useBandScroll } from './useBandScroll';

interface DeviceCarouselProps {
  items: readonly { name: string }[];
  index: number;
  /** Called when scrolling or a tap brings another item into view. */
  setIndex: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  width?: number;
}

const sideMargin = 16;

/** A row of names that snaps from one to the next. With other names it starts over. */
export const DeviceCarousel = (props: DeviceCarouselProps) => (
  <Band key={JSON.stringify(props.items)} {...props} />
);

function Band({ items, index, setIndex, style, width }: DeviceCarouselProps) {
  const windowWidth = useWindowDimensions().width;
  const viewport = width ?? windowWidth;
  const [widths, measure] = useWidths(items);
  const { offsets, itemStart, rightSpacer = 0 } = calculateOffsets(viewport, widths);
  const { row, show, ...scrolling } = useBandScroll(offsets, index, setIndex);

  const activeWidth = widths[index];
  // The bar stands still in the viewport, at the place its item takes once the row has snapped.
  // With seven items of 200 in a viewport of 300, item 2 starts at 400 and has offset 350, so the
  // bar's item starts at 50 and ends at 250, in the middle. The first of several items gets 1
  // instead of 0.
  const barStart = index === 0 && items.length > 1 ? 1 : (itemStart[index] ?? 0) - (offsets[index] ?? 0);
  return (
    <View style={style}>
      <ScrollView
        ref={row}
        testID="device-carousel"
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToOffsets={offsets}
        disableIntervalMomentum
        decelerationRate="fast"
        scrollEventThrottle={2}
        {...scrolling}
      >
        {items.map(({ name }, position) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: devices can share a name
            key={position}
            accessibilityState={{ selected: position === index }}
            onPress={() => show(position)}
          >
            <Name numberOfLines={1} onLayout={({ nativeEvent }) => measure(name, nativeEvent.layout.width)}>
              {name}
            </Name>
          </Touchable>
        ))}
        {rightSpacer > 0 && <View style={{ width: rightSpacer }} />}
      </ScrollView>
      {activeWidth !== undefined && (
        <Swoop width={viewport} start={barStart} lineWidth={activeWidth} style={styles.bar} />
      )}
    </View>
  );
}

/** The width of each item; none until all are measured. */
function useWidths(items: DeviceCarouselProps['items']) {
  // Keyed by name, so items with the same name share one measurement.
  const [textWidths, setTextWidths] = useState<ReadonlyMap<string, number>>(new Map());
  const widths = useMemo(() => {
    // A name without text may never report a width, so it is not waited for and counts as 0.
    // Otherwise one such item would keep the whole row without offsets.
    if (!items.every(({ name }) => textWidths.has(name) || !name)) return [];
    // The layout width leaves out the margins, which are added here: a text of 68 makes an item of
    // 100. `Name` must use the same `sideMargin`, or the offsets drift further with each item.
    return items.map(({ name }) => (textWidths.get(name) ?? 0) + 2 * sideMargin);
  }, [items, textWidths]);
  // A browser reports no width for what is hidden.
  const measure = (name: string, width: number) =>
    width > 0 && setTextWidths((known) => new Map(known).set(name, width));
  return [widths, measure] as const;
}

const Name = styled(Headline, {
  maxWidth: 200,
  marginTop: 16,
  marginHorizontal: sideMargin,
  color: theme.colors.white,
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, bottom: 0, pointerEvents: 'none' },
});
