/*
 * Draws outcome pictures on one shared stage. SVG paints in order, so the backdrop and the ellipse
 * come first and the device and its badge after them. Approval has a tick on the phone itself; the
 * other pictures lay a round badge over a device, and its colour and mark tell the outcome. The
 * stage is hidden from screen readers, so text beside it has to carry the meaning.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Phone, Tablet } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, line, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Cloud, TickBadge } from '@/ui/illustrations/pieces/signs';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';
import { useTheme } from '@/ui/theme/ThemeProvider';

export function Stage({ children }: PropsWithChildren) {
  // The width follows from the height, which keeps the proportions: 190 gives 243.2.
  const height = usePictureHeight(190);
  return (
    <View aria-hidden style={styles.stage}>
      <Scene width={height * 1.28} height={height}>
        <Backdrop />
        <Ellipse cx={142} cy={186} rx={66} ry={7} fill={usePictureColors().light} />
        {children}
      </Scene>
    </View>
  );
}

/** A round sign with a white mark, at the lower right of a device. */
export const Badge = ({ color, mark }: { color: string; mark: string }) => (
  <G transform="translate(192 140)">
    <Circle r={32} fill={color} stroke="#fff" strokeWidth={4} />
    <Path d={mark} stroke="#fff" strokeWidth={6} {...line} />
  </G>
);

export function ApprovalPicture() {
  const colors = usePictureColors();
  return (
    <Stage>
      <Phone x={104} y={28} width={76} screen={colors.main}>
        <TickBadge x={38} y={76} size={46} color={colors.deep} />
      </Phone>
      <Sparkle x={72} y={70} size={26} color={colors.main} />
      <Sparkle x={60} y={122} size={14} color={colors.soft} />
      <Sparkle x={210} y={58} size={16} color={colors.soft} />
      <Sparkle x={218} y={116} size={24} color={colors.main} />
    </Stage>
  );
}

/**
 * The mark is drawn from the badge's centre: one line from (-11, -11) to (11, 11), the other from
 * (11, -11) to (-11, 11), which makes a cross.
 */
export const RejectionPicture = () => (
  <Stage>
    <G transform="translate(84 34) scale(1.52)">
      <Tablet x={0} y={0} />
    </G>
    <Badge color={useTheme().colors.error} mark="m-11-11 22 22m0-22-22 22" />
  </Stage>
);

/**
 * The mark runs from 16 above the centre to 1 below it, then to (11, 9), like the two hands of a
 * clock.
 */
export const ExpiryPicture = () => (
  <Stage>
    <Phone x={100} y={28} width={76} />
    <Badge color={useTheme().colors.grayAccent} mark="M0-16V1l11 8" />
  </Stage>
);

/**
 * An exclamation mark: a stroke from -15 to 3, then one of half a unit at 14 for its point.
 */
const warningMark = 'M0-15V3M0 14v.5';

export const InterruptionPicture = () => (
  <Stage>
    <Phone x={100} y={28} width={76}>
      <Cloud x={38} y={64} size={36} color={usePictureColors().soft} />
    </Phone>
    <Badge color={useTheme().colors.warning} mark={warningMark} />
  </Stage>
);

export const NoTestsPicture = () => (
  <Stage>
    <Phone x={100} y={28} width={76} />
    <Badge color={useTheme().colors.warning} mark={warningMark} />
  </Stage>
);

const styles = StyleSheet.create({ stage: { alignSelf: 'center', marginVertical: 16 } });
