/*
 * Draws a numbered badge that overlaps the left edge of an outlined box with any content. One
 * animated colour drives both borders and the number, so they change together.
 */
import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '../kit/colors';
import { textStyles } from '../kit/Text';

interface BulletCardProps {
  index: number;
  borderColor: Animated.AnimatedInterpolation<string>;
}

export const BulletCard = ({ index, borderColor, children }: PropsWithChildren<BulletCardProps>) => (
  <View style={styles.row}>
    <Animated.View style={[styles.badge, { borderColor }]}>
      <Animated.Text maxFontSizeMultiplier={1.1} style={[textStyles.body1, { color: borderColor }]}>
        {index}
      </Animated.Text>
    </Animated.View>
    <Animated.View style={[styles.box, { borderColor }]}>{children}</Animated.View>
  </View>
);

const outlined = { borderWidth: 1, backgroundColor: colors.surfaceBackground };

/**
 * The badge is 24 wide and the box moves 12 to the left, so its edge runs behind the badge's
 * centre. zIndex keeps the badge in front of the box, which is drawn later, and the left padding
 * of 24 keeps the content clear of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: {
    ...outlined,
    zIndex: 1,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    ...outlined,
    flex: 1,
    marginLeft: -12,
    borderRadius: 8,
    paddingLeft: 24,
    paddingRight: 12,
    paddingVertical: 10,
  },
});
