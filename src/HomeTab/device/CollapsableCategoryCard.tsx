/*
 * Draws a card button that changes between two shapes when the collapsed prop changes. useShape
 * runs two transitions between 0 and 1, one for sizes and a slower one for the titles' opacity,
 * and derives every animated style from them. The title is rendered twice, beside the icon and
 * below the card, and the two fade in opposite directions. The parent decides the shape; what is
 * kept here is only the animation's own state.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { FlatCard } from '@/ui/cards/FlatCard';
import { NotificationCircle } from '@/ui/cards/NotificationCircle';
import { Chevron } from '@/ui/icons/Chevron';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { Body } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { type MenuDrawing, MenuIcon } from './menuIcons';

interface CollapsableCategoryCardProps {
  title: string;
  icon: MenuDrawing;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * The badge is drawn only above 0, so leaving this out shows none.
   */
  notificationCount?: number;
  /** Ends in a chevron. */
  expanded?: boolean;
  /**
   * Stops presses and greys the icon.
   */
  disabled?: boolean;
  /** A small icon with the title beside it, in place of a large one with the title below. */
  collapsed?: boolean;
}

/** A round button with a picture and its title. */
export function CollapsableCategoryCard({
  title,
  icon,
  onPress,
  style,
  notificationCount = 0,
  expanded = false,
  disabled = false,
  collapsed = false,
}: CollapsableCategoryCardProps) {
  const { colors } = useTheme();
  const shape = useShape(collapsed);
  const { fontScale } = useWindowDimensions();

  // The title stands in the tree twice, so the touchable carries it as its own label and a screen
  // reader says it once.
  return (
    <Touchable accessibilityLabel={title} disabled={disabled} style={styles.column} onPress={onPress}>
      <FlatCard style={[style, { backgroundColor: colors.cardViewColor }]}>
        <View style={[styles.inside, expanded && styles.fromStart]}>
          <Animated.View style={shape.icon} testID={`${title} icon`}>
            <MenuIcon
              icon={icon}
              width="100%"
              height="100%"
              fill={disabled ? colors.disabledGrey : colors.primary}
              accentColor={colors.white}
            />
            {notificationCount > 0 && (
              <NotificationCircle
                count={notificationCount}
                containerStyle={styles.badge}
                labelStyle={styles.count}
              />
            )}
          </Animated.View>
          <Animated.View style={shape.titleBeside}>
            <Title numberOfLines={1}>{title}</Title>
          </Animated.View>
          {expanded && <Chevron style={styles.chevron} />}
        </View>
      </FlatCard>
      <Animated.View
        style={[
          styles.below,
          { maxWidth: roomFor(title) * Math.min(fontScale, maxFontScale) },
          shape.titleBelow,
        ]}
      >
        <Title numberOfLines={2}>{title}</Title>
      </Animated.View>
    </Touchable>
  );
}

const columnWidth = 106;
/**
 * An estimate for the bold titles at font size 16, before any font scaling. 'Continue' has 8
 * letters and needs 76, so the column's 106 is enough; a word of 12 letters raises the room to
 * 114.
 */
const letterWidth = 9.5;
/**
 * Limits both the letters in Title and the room below the card, and the two must stay equal or the
 * letters outgrow their room. At a font scale of 2, a width of 106 becomes 137.8, not 212.
 */
const maxFontScale = 1.3;

/** A title wraps before it comes near its neighbours, but never inside a word. */
const roomFor = (title: string) =>
  Math.max(columnWidth, ...title.split(' ').map((word) => word.length * letterWidth));

/** Both titles stay in place, so that a change of direction half-way doesn't make the card jump. */
function useShape(isCollapsed: boolean) {
  const size = useTransition(isCollapsed, 250);
  const words = useTransition(isCollapsed, 500);
  // The interpolations are made once and follow the values by themselves, so no render is needed
  // while they move. This relies on size and words being the same objects on every render.
  const [shape] = useState(() => {
    const change = (value: Animated.Value, open: number, collapsed: number) =>
      value.interpolate({ inputRange: [0, 1], outputRange: [open, collapsed] });
    // Width and height share this one interpolation, which keeps the icon square: 40 open, 30 at a
    // value of 0.5, 20 collapsed.
    const side = change(size, 40, 20);
    // In the open shape a maxWidth of 0 keeps the title beside the icon from taking any width. The
    // title below only fades, so its space stays reserved when the card is collapsed.
    return {
      icon: { width: side, height: side, marginTop: change(size, 4, 0) },
      titleBeside: {
        maxWidth: change(size, 0, 200),
        marginLeft: change(size, 0, 8),
        opacity: words,
      },
      titleBelow: { opacity: change(words, 1, 0) },
    };
  });
  return shape;
}

function useTransition(isOver: boolean, duration: number): Animated.Value {
  // Starts at the end that matches isOver, so a card mounted collapsed appears that way without an
  // animation.
  const value = useAnimatedValue(isOver ? 1 : 0);
  const wasOver = useRef(isOver);
  useEffect(() => {
    // The effect also runs on mount and when duration changes; the ref lets only a real change of
    // isOver start an animation.
    if (wasOver.current === isOver) return;
    // Width, height, margins and maxWidth are layout properties, which the native driver can't
    // animate, hence useNativeDriver: false below.
    wasOver.current = isOver;
    // A new animation of a value ends the one before.
    Animated.timing(value, { toValue: isOver ? 1 : 0, duration, useNativeDriver: false }).start();
  }, [value, isOver, duration]);
  return value;
}

/**
 * The caller's props are spread after the scale limit, so passing maxFontSizeMultiplier would
 * replace it.
 */
const Title = styled(
  (props: ComponentProps<typeof Body>) => <Body maxFontSizeMultiplier={maxFontScale} {...props} />,
  { fontWeight: '700', fontSize: 16, textAlign: 'center' },
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', minWidth: columnWidth, marginHorizontal: 8 },
  inside: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 84,
    padding: 20,
  },
  fromStart: { justifyContent: 'flex-start' },
  badge: {
    position: 'absolute',
    top: 0,
    right: -10,
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: '#f9f9f9',
  },
  count: { fontSize: 16 },
  chevron: { marginLeft: 8 },
  below: { marginTop: 4 },
});
