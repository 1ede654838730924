/*
 * Shows a receipt image over the whole screen, with gestures that zoom it. The route carries a
 * file address, or base64 content with its extension; the address is preferred. The handlers sit
 * on the stage, while the transform moves the image inside it.
 */
import { useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { isBrowser } from '@/platform/operatingSystem';
import { styled, theme } from '@/ui/theme/styled';
import { imageAddressOf } from './receiptAsset';
import { makeZoom } from './zoom';

export function PurchaseReceiptFullScreenPreview({ route }: ScreenProps<'PurchaseReceiptFullScreenPreview'>) {
  const { uri, imageData } = route.params ?? {};
  // State keeps the first result of `makeZoom`, so handlers and transform stay the same across
  // renders.
  const [{ handlers, transform }] = useState(makeZoom);
  // Memoized so that a render without new params doesn't build the long data address again.
  const source = useMemo(
    () => ({ uri: imageAddressOf({ uri, base64: imageData?.base64Data, extension: imageData?.extension }) }),
    [uri, imageData],
  );
  return (
    <Stage testID="receipt-preview" {...handlers}>
      <Animated.Image
        accessible
        accessibilityLabel="Purchase Receipt"
        source={source}
        resizeMode="contain"
        style={[styles.image, { transform }]}
      />
    </Stage>
  );
}

const Stage = styled(View, {
  flex: 1,
  overflow: 'hidden',
  backgroundColor: theme.colors.backgroundPrimaryLight,
  // A browser would zoom its page instead.
  ...(isBrowser && { touchAction: 'none' }),
});

const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
