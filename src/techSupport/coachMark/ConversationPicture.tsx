/*
 * Draws a fixed vector picture in two layers: stroked outlines first, then small solid shapes on
 * top. Both groups take their colour from `fill`, so the caller can match it to the text. It is
 * hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A phone with a question, and an analyst's headset that answers; all in one colour. */
export const ConversationPicture = ({ fill }: { fill: string }) => (
  <Svg width={168} height={96} viewBox="0 0 168 96" style={styles.picture} aria-hidden>
    <G fill="none" stroke={fill} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
      <Rect x={14} y={12} width={46} height={82} rx={9} />
      <Path d="M31 20h12M29 45a8 8 0 1 1 12 7c-3 2-4 3-4 7" />
      <Path d="M88 3h60a12 12 0 0 1 12 12v44a12 12 0 0 1-12 12H92L72 85l4-22V15A12 12 0 0 1 88 3Z" />
      <Path d="M101 38v-5a17 17 0 0 1 34 0v5M135 46c0 8-5 12-13 12" />
    </G>
    <G fill={fill}>
      <Circle cx={37} cy={68} r={2.2} />
      <Rect x={98} y={33} width={10} height={16} rx={4} />
      <Rect x={128} y={33} width={10} height={16} rx={4} />
      <Rect x={113} y={54.5} width={11} height={7} rx={3.5} />
    </G>
  </Svg>
);

/**
 * Without `flexShrink: 0` a column that is short of room could squeeze the picture below its 96
 * points of height.
 */
const styles = StyleSheet.create({ picture: { alignSelf: 'center', flexShrink: 0 } });
