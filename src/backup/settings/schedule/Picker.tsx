/*
 * Builds a scrolling wheel that has three rows in view and its selection in the middle one. Scroll
 * events lead, at once or after a short pause, to `settle`, which rounds the offset to a row,
 * scrolls there if need be, and tells the parent when the row is a new one. The wheel keeps its
 * own selection: `selectedIndex` counts on the first render only, so a later change of that prop
 * doesn't turn it.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';

const rowHeight = 50;
/**
 * Milliseconds that must pass without a further scroll event before the wheel counts as at rest.
 */
const restingTime = 150;

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

interface PickerProps {
  dataSource: readonly string[];
  /** Where it starts. */
  selectedIndex: number;
  itemWidth: number;
  accessibilityLabel: string;
  onValueChange: (item: string, index: number) => void;
}

/** A wheel, which reports the row that it comes to rest on. A press on a row turns it there. */
export function Picker({
  dataSource,
  selectedIndex,
  itemWidth,
  accessibilityLabel,
  onValueChange,
}: PickerProps) {
  const list = useRef<ScrollViewInstance>(null);
  const [selected, setSelected] = useState(selectedIndex);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a pending settle when the wheel moves on, for instance when momentum follows the end of
  // a drag. Otherwise the row under the wheel at the finger's release could be reported on the
  // way.
  const keepTurning = () => clearTimeout(rest.current);
  // A settle still waiting at unmount would call the parent for a wheel that is gone.
  useEffect(() => () => clearTimeout(rest.current), []);

  // `offset` is where the wheel stands and `wanted` where it should go; they differ only for a
  // press on a row. An offset of 130 is 2.6 rows, which rounds to index 3, so the wheel scrolls on
  // to 150. With 28 rows, an offset past the end is held at index 27.
  function settle(offset: number, wanted = offset): void {
    keepTurning();
    const index = Math.min(Math.max(Math.round(wanted / rowHeight), 0), dataSource.length - 1);
    if (index * rowHeight !== offset) list.current?.scrollTo({ y: index * rowHeight, animated: true });
    // The scroll above can bring about another settle on the same row, and this return keeps the
    // parent from hearing of it twice.
    if (index === selected) return;
    setSelected(index);
    onValueChange(dataSource[index] ?? '', index);
  }

  // A slow drag ends without momentum, and a browser tells of neither.
  function settleSoon({ nativeEvent: { contentOffset } }: Scroll): void {
    keepTurning();
    rest.current = setTimeout(() => settle(contentOffset.y), restingTime);
  }

  return (
    <View style={styles.window}>
      <HighLightedView style={{ width: itemWidth }} />
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={accessibilityLabel}
        bounces={false}
        nestedScrollEnabled
        disableIntervalMomentum
        showsVerticalScrollIndicator={false}
        snapToOffsets={dataSource.map((_, index) => index * rowHeight)}
        contentContainerStyle={styles.rows}
        scrollEventThrottle={16}
        onContentSizeChange={() => list.current?.scrollTo({ y: selected * rowHeight, animated: !isBrowser })}
        onScroll={isBrowser ? settleSoon : undefined}
        onScrollBeginDrag={keepTurning}
        onScrollEndDrag={settleSoon}
        onMomentumScrollBegin={keepTurning}
        onMomentumScrollEnd={({ nativeEvent }) => settle(nativeEvent.contentOffset?.y ?? 0)}
      >
        {dataSource.map((item, index) => (
          <SelectedItemView
            key={item}
            item={item}
            isSelected={index === selected}
            onPress={() => settle(selected * rowHeight, index * rowHeight)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

function SelectedItemView({
  item,
  isSelected,
  onPress,
}: {
  item: string;
  isSelected: boolean;
  onPress: () => void;
}) {
  const { highlightTextColor, secondaryGrayText } = useTheme().colors;
  return (
    <Pressable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.row}>
      <Body style={{ color: isSelected ? highlightTextColor : secondaryGrayText }}>{item}</Body>
    </Pressable>
  );
}

const HighLightedView = styled(View, {
  position: 'absolute',
  alignSelf: 'center',
  top: rowHeight,
  height: rowHeight,
  borderTopWidth: 2,
  borderBottomWidth: 2,
  borderColor: theme.colors.grayAccent,
});

const styles = StyleSheet.create({
  window: { width: 120, height: 3 * rowHeight, margin: 10, overflow: 'hidden' },
  rows: { paddingVertical: rowHeight },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
});
