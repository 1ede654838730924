/*
 * Shows the drawing for a device type's code, centred in a frame with a margin at both sides. A
 * missing or unknown code ends in `fallbackDrawing`, so there is something to draw in either case.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DrawingView } from './DrawingView';
import { deviceDrawings, fallbackDrawing } from './deviceDrawings';
import type { Drawing } from './drawing';

/**
 * The key type admits undefined so that a missing code can be looked up directly; it finds no
 * entry and falls through to the fallback.
 */
const drawings = new Map<string | undefined, Drawing>(Object.entries(deviceDrawings));

function CategoryIcons({ iconname, size }: { iconname?: string; size: number }) {
  // Body and outline share one colour, so the details need the accent colour to stand out.
  const { iconPrimary, svgAccentColor } = useTheme().colors;
  const drawing = drawings.get(iconname) ?? fallbackDrawing;
  return (
    <DrawingView
      drawing={drawing}
      size={size}
      fill={iconPrimary}
      outline={iconPrimary}
      accent={svgAccentColor}
    />
  );
}

interface CategoryImageProps {
  /** The code of a device type. */
  imageReference?: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const CategoryImage = ({ imageReference, size, style }: CategoryImageProps) => (
  <View testID="category-card-icon" style={[styles.frame, style]}>
    <CategoryIcons iconname={imageReference} size={size} />
  </View>
);

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', marginHorizontal: 16 },
});
