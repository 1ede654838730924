import { Pressable, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';

interface ControlRowProps extends Pick<ViewProps, 'children'> {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Holds a control and its name. A tap beside the control counts, too; a screen reader meets the control alone. */
export const ControlRow = ({ style, ...row }: ControlRowProps) => (
  <Pressable {...row} accessible={false} focusable={false} tabIndex={-1} style={[styles.row, style]} />
);

// A double tap would mark its words in a browser.
const styles = StyleSheet.create({ row: { flexDirection: 'row', userSelect: 'none' } });
