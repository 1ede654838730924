/*
 * Lets the user pick a receipt from the camera, the gallery or the files, in a bottom sheet. Each
 * row calls its picker, and only a real asset reaches `onSelectFileAsset`; closing the sheet after
 * that is up to the parent. As `showPickFailure` is the second argument of `then`, it gets the
 * picker's errors but not those of the callback.
 */
import Camera from 'lucide-react-native/icons/camera';
import FileUp from 'lucide-react-native/icons/file-up';
import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BottomSheetIconTextPressableCard } from './BottomSheetIconTextPressableCard';
import { pickFile, pickFromGallery, takePicture } from './pickReceipt';
import type { ReceiptAsset } from './receiptAsset';
import { showPickFailure } from './showPickFailure';

interface UploadReceiptModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  onSelectFileAsset: (asset: ReceiptAsset) => void;
}

/**
 * The pickers share one shape, a promise of an asset or null, so another way to pick needs just
 * another entry. The texts double as React keys and must differ.
 */
const sources = [
  { Icon: Camera, text: localize('BUTTON')('Take a Picture'), pick: takePicture },
  { Icon: Images, text: localize('BUTTON')('Image from Gallery'), pick: pickFromGallery },
  { Icon: FileUp, text: localize('BUTTON')('Upload a File'), pick: pickFile },
];

/**
 * Kept outside the component, so the sheet gets the same array at each render.
 */
const snapPoints = ['25%', 'content', '75%'] as const;

/** It stays open where nothing is chosen, so that the user can try another way. */
export function UploadReceiptModal({ isVisible, onDismiss, onSelectFileAsset }: UploadReceiptModalProps) {
  const { colors } = useTheme();
  return (
    <BottomSheetWrapper isVisible={isVisible} onDismiss={onDismiss} snapPoints={snapPoints}>
      <View style={styles.rows}>
        {sources.map(({ Icon, text, pick }) => (
          <BottomSheetIconTextPressableCard
            key={text}
            icon={<Icon color={colors.defaultIconColor} aria-hidden />}
            text={text}
            onPress={() => pick().then((asset) => asset && onSelectFileAsset(asset), showPickFailure)}
          />
        ))}
      </View>
    </BottomSheetWrapper>
  );
}

const styles = StyleSheet.create({ rows: { margin: 16, marginTop: 8 } });
