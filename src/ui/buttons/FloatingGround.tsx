import { StyleSheet, View, type ViewProps } from 'react-native';

interface FloatingGroundProps extends ViewProps {
  /** The page's, in six digits. */
  color: string;
}

/** Lies at the foot of a page, behind what floats there: the page fades out above it. */
export const FloatingGround = ({ color, style, ...view }: FloatingGroundProps) => (
  <View
    {...view}
    style={[
      styles.ground,
      style,
      { backgroundImage: `linear-gradient(${color}00, ${color} ${fadeHeight}px)` },
    ]}
  />
);

export const fadeHeight = 20;

const styles = StyleSheet.create({ ground: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
