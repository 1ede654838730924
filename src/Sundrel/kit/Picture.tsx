import { Image } from 'react-native';

/** The picture of a coverage or a category. Its name stands beside it, so a screen reader passes it by. */
export const Picture = ({ uri, size, tintColor }: { uri: string; size: number; tintColor?: string }) => (
  <Image
    aria-hidden
    accessibilityIgnoresInvertColors
    source={{ uri }}
    tintColor={tintColor}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
