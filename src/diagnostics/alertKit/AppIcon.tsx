/*
 * Shows an app's icon from its URI or, when that is missing or empty, a drawn placeholder. Both
 * measure 72 by 72, so nothing moves when the URI arrives later. The frame is hidden from screen
 * readers, as the picture adds nothing to the text.
 */
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';

/** The icon of the app that an alert is about, or that of any app while it isn't known. */
export const AppIcon = ({ appIconUri }: { appIconUri?: string }) => (
  <View style={styles.place} aria-hidden>
    {appIconUri ? (
      <Image
        source={{ uri: appIconUri }}
        resizeMode="contain"
        accessibilityIgnoresInvertColors
        style={styles.icon}
        testID="app-icon"
      />
    ) : (
      <AnyApp />
    )}
  </View>
);

/**
 * The tiles are centred: 17 + 16 + 6 + 16 + 17 = 72. Only the first has the main color.
 */
function AnyApp() {
  const { ground, soft, main } = usePictureColors();
  return (
    <Svg width={72} height={72} viewBox="0 0 72 72">
      <Rect width={72} height={72} rx={18} fill={ground} />
      <Rect x={17} y={17} width={16} height={16} rx={5} fill={main} />
      <Rect x={39} y={17} width={16} height={16} rx={5} fill={soft} />
      <Rect x={17} y={39} width={16} height={16} rx={5} fill={soft} />
      <Rect x={39} y={39} width={16} height={16} rx={5} fill={soft} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginBottom: 16 },
  icon: { width: 72, height: 72 },
});
