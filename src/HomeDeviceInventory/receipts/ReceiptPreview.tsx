/*
 * Offers two ways to show a receipt: a row with the file name, and an inline image with a round
 * button that expands it. Both call `onOpen` and leave it to the caller which screen opens.
 */
import FileText from 'lucide-react-native/icons/file-text';
import Maximize2 from 'lucide-react-native/icons/maximize-2';
import { useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { keepsSize } from '@/ui/icons/icon';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ButtonText } from '../ui/StyledButton';
import { imageAddressOf, type ReceiptAsset } from './receiptAsset';

interface PreviewProps {
  asset: ReceiptAsset;
  /** Absent where there is nothing to open. */
  onOpen?: () => void;
}

/**
 * A stored receipt has no file name, so a fixed text takes its place. A long name is cut in the
 * middle, which keeps the extension in sight.
 */
export function FileRow({ asset, onOpen }: PreviewProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <FileText color={colors.defaultIconColor} size={32} strokeWidth={1.5} style={keepsSize} aria-hidden />
      <Callout numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {asset.fileName ?? 'Purchase Receipt PDF'}
      </Callout>
      {onOpen && (
        <Touchable onPress={onOpen}>
          <ButtonText variant="ghost">{localize('BUTTON')('View')}</ButtonText>
        </Touchable>
      )}
    </View>
  );
}

/**
 * A picture can fail to load though its name and media type looked right. For a chosen file the
 * screen then marks it as broken, and the card turns to the file row.
 */
export function ReceiptImage({ asset, onOpen, onError }: PreviewProps & { onError: () => void }) {
  const { colors } = useTheme();
  // Depends on the asset object itself, so a parent that passes the same object spares building
  // the data address again.
  const source = useMemo(() => ({ uri: imageAddressOf(asset) }), [asset]);
  return (
    <View>
      <Image
        accessible
        accessibilityLabel="Purchase Receipt"
        source={source}
        resizeMode="contain"
        onError={onError}
        style={styles.image}
      />
      <Touchable
        accessibilityLabel={localize('BUTTON')('View')}
        onPress={onOpen}
        style={[styles.expand, { backgroundColor: colors.primaryMain }]}
      >
        <Maximize2 color={colors.textInverted} aria-hidden />
      </Touchable>
    </View>
  );
}

/**
 * The expand button lies over the top right corner of the image. Its radius of 28 is half of 56,
 * which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  image: { width: '100%', height: 270 },
  expand: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
