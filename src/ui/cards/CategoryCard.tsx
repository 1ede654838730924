/*
 * Shows a picture, a title and an optional description in a card, as a centred column or as a row.
 * `disabled` does two things: it greys the picture and withholds `onPress`, on which `Card` draws
 * plain content in place of a button. The check mark goes into the card's overlay, while the count
 * is pinned to a corner of the picture.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CheckedCircleIcon } from '../icons/CheckedCircleIcon';
import { Chevron } from '../icons/Chevron';
import { Body } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';
import { Card } from './Card';
import { NotificationCircle } from './NotificationCircle';

/**
 * A picture that is a component gets its size and both colours from the card, so it can follow the
 * theme and the disabled state.
 */
export interface CategoryPictureProps {
  width: number;
  height: number;
  fill: string;
  accentColor: string;
}

/** A text is the data of one path, drawn on 60 by 60. */
type CategoryIcon = string | ComponentType<CategoryPictureProps>;

interface CategoryCardProps {
  title: string;
  description?: string;
  icon: CategoryIcon;
  onPress?: () => void;
  testID?: string;
  /**
   * Lies under the card's own background, so a `backgroundColor` in it has no effect.
   */
  style?: StyleProp<ViewStyle>;
  /** One row that ends in a chevron, in place of a centred column. */
  expanded?: boolean;
  /**
   * Pads the picture by 8 in place of 4, so its box is 76 across and not 68.
   */
  extraIconPadding?: boolean;
  disabled?: boolean;
  /**
   * Zero or less draws no badge.
   */
  notificationCount?: number;
  showCheckMark?: boolean;
}

/**
 * Matches the grid of the path data. The `Svg` has no `viewBox`, so one path unit is one layout
 * unit: another side would crop the path or leave empty space, not scale it.
 */
const side = 60;

export function CategoryCard({
  title,
  description,
  icon: Icon,
  onPress,
  testID = '',
  style,
  expanded = false,
  extraIconPadding = false,
  disabled = false,
  notificationCount = 0,
  showCheckMark = false,
}: CategoryCardProps) {
  const { colors } = useTheme();
  const fill = disabled ? colors.disabledGrey : colors.primary;
  // Without a handler the label and the hint go unused as well, since `Card` gives them only to
  // its button.
  const press = disabled ? undefined : onPress;
  const textAlign = expanded ? 'left' : 'center';
  return (
    <Card
      testID={testID}
      accessibilityLabel={title}
      accessibilityHint={description}
      style={[style, { backgroundColor: colors.cardViewColor }]}
      onPress={press}
      overlay={
        showCheckMark && (
          <View testID="check-mark" style={styles.checkMark}>
            <CheckedCircleIcon size={24} fill={colors.networkSecureColor} />
          </View>
        )
      }
    >
      <View style={[styles.content, expanded && styles.row]}>
        <View style={{ padding: extraIconPadding ? 8 : 4 }}>
          {typeof Icon === 'string' ? (
            <Svg width={side} height={side}>
              <Path d={Icon} fill={fill} />
            </Svg>
          ) : (
            <Icon width={side} height={side} fill={fill} accentColor={colors.white} />
          )}
          {notificationCount > 0 && (
            <NotificationCircle count={notificationCount} containerStyle={styles.badge} />
          )}
        </View>
        <View style={expanded ? styles.textsBeside : styles.textsBelow}>
          {/* In half a row a larger word would break in two. */}
          <Body maxFontSizeMultiplier={expanded ? undefined : 1.3} style={[styles.title, { textAlign }]}>
            {title}
          </Body>
          {description ? <Body style={{ textAlign }}>{description}</Body> : null}
        </View>
        {expanded && <Chevron />}
      </View>
    </Card>
  );
}

/**
 * `row` is laid over `content`: it replaces the alignment and widens the gap from 8 to 12, but
 * keeps the padding. The badge sticks out 4 above the picture's box, and the padding of 12 leaves
 * room for that before the card's body clips it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 12, gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'flex-start', gap: 12 },
  textsBeside: { flex: 1 },
  textsBelow: { alignSelf: 'stretch' },
  title: { fontWeight: '600' },
  checkMark: { position: 'absolute', top: 8, right: 8, pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    top: -4,
    right: -8,
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: '#f9f9f9',
  },
});
