/*
 * Lets the user pick a whole number from 0 to 10 by touch, by keyboard or through a screen reader.
 * Touches are turned into a value by their place along the measured width, while keys and
 * accessibility actions add a step to the current value. Both ways end in one function that keeps
 * the result in range and reports it. The value itself belongs to the parent, and the knob moves
 * only when a new one comes back.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Caption1 } from '@/ui/text/typography';

interface RatingSliderProps {
  label: string;
  value: number;
  onChange: (value: number) => void;
}

const highest = 10;
/**
 * The numbers 0 to 10 make 11 columns, each about 9.09% wide.
 */
const scale = Array.from({ length: highest + 1 }, (_, value) => value);
/** Each value has a column of its own; the knob stands in the middle of it. */
const column = 100 / scale.length;

/**
 * Accessibility actions and keyboard keys share this table. Home and End step by the whole range,
 * and the limits in `choose` stop them at the ends.
 */
const steps: Record<string, number> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: -highest,
  End: highest,
};

/** A scale from 0 to 10 with a knob to drag along it. */
export function RatingSlider({ label, value, onChange }: RatingSliderProps) {
  // Known only after layout, and needed to turn a position into a value.
  const [width, setWidth] = useState(0);
  // Where the touch began, measured both from the slider's edge and from the page's; a drag needs
  // the two together.
  const start = useRef({ x: 0, pageX: 0 });

  const choose = (wanted: number) => {
    // A finger may be dragged past either end, and a step may overshoot: Home at 7 wants -3 and
    // gets 0.
    const chosen = Math.min(Math.max(wanted, 0), highest);
    // A drag sends many moves within one column; the parent hears only of a changed value.
    if (chosen !== value) onChange(chosen);
  };
  // With a width of 330 each column takes 30, so x = 100 gives 3.33 and thus 3. The far edge, x =
  // 330, gives 11 and is limited to 10.
  const chooseAt = (x: number) => choose(Math.floor((x / width) * scale.length));

  const touch = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    start.current = { x: locationX, pageX };
    chooseAt(locationX);
  };
  // Adds the way travelled on the page to the starting point. A touch at x = 100 and pageX = 120
  // that moves to pageX = 180 stands at 160, which is value 5 on a width of 330.
  const drag = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    chooseAt(start.current.x + pageX - start.current.pageX);

  // Tells whether the name is a known one, even if the value is at its limit and can't change.
  const step = (name: string) => {
    const by = steps[name];
    if (by) choose(value + by);
    return by !== undefined;
  };

  return (
    <View
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={highest}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
      onKeyDown={(event) => {
        // Only keys the slider uses lose their default action, such as scrolling; Tab still moves
        // on.
        if (step(event.nativeEvent.key)) event.preventDefault();
      }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={touch}
      onResponderMove={drag}
      style={styles.slider}
      testID="nps-slider"
    >
      <View style={styles.scale}>
        {scale.map((mark) => (
          <View key={mark} style={styles.mark}>
            <Caption1 maxFontSizeMultiplier={1.4}>{mark}</Caption1>
            <View style={styles.tick} />
          </View>
        ))}
      </View>
      <View style={styles.rail}>
        <View style={[styles.track, styles.rest]} />
        <View style={[styles.track, { width: `${value * column}%` }]} />
        <View style={[styles.knob, { left: `${(value + 0.5) * column}%` }]}>
          <View style={styles.knobCentre} />
        </View>
      </View>
    </View>
  );
}

const blue = '#0070B9';
/**
 * The knob's negative margin is half of this, which puts its middle on the `left` position.
 */
const knobSize = 28;

/**
 * `box-only` makes the slider itself the target of touches, so `locationX` counts from its edge
 * and not from a mark's. The tracks start half a column in: for 4 the blue one covers 4.55% plus
 * 36.36% and ends at 40.91%, under the middle of the knob.
 */
const styles = StyleSheet.create({
  slider: { pointerEvents: 'box-only', userSelect: 'none' },
  scale: { flexDirection: 'row' },
  mark: { width: `${column}%`, alignItems: 'center' },
  tick: { width: 1, height: 6, marginTop: 2, backgroundColor: '#d3d3d3' },
  rail: { height: 48, justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: `${column / 2}%`,
    height: 4,
    borderRadius: 2,
    backgroundColor: blue,
  },
  rest: { right: `${column / 2}%`, backgroundColor: '#d3d3d3' },
  knob: {
    position: 'absolute',
    width: knobSize,
    height: knobSize,
    marginLeft: -knobSize / 2,
    borderRadius: knobSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.4)',
  },
  knobCentre: { width: 12, height: 12, borderRadius: 6, backgroundColor: blue },
});
