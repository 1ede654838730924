/*
 * Takes a device's purchase receipt from choice to upload, and shows the stored one where the
 * device already has it. Without either, the first card opens the sheet; a picked file becomes the
 * `choice`, is shown for checking, and is dispatched after the confirmation dialog. The store then
 * tells, through `hasReceipt` and the upload status, whether it worked. Sheet and dialog share one
 * `shown` state, so they can't be asked for together.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { UploadDeviceReceipt } from '../actions';
import { selectDevices } from '../selectors';
import { ChoosePurchaseReceiptCard } from './ChoosePurchaseReceiptCard';
import { ReceiptUploadConfirmationDialog } from './ReceiptUploadConfirmationDialog';
import { ReviewYourReceiptCard } from './ReviewYourReceiptCard';
import { isPdf, isTooLarge, isUnusable, type ReceiptAsset } from './receiptAsset';
import { UploadReceiptModal } from './UploadReceiptModal';
import { useStoredReceipt } from './useStoredReceipt';

/** A file that the user has chosen, and what has become of it. */
interface Choice {
  asset: ReceiptAsset;
  isBrokenImage?: boolean;
  /** The upload status is shared by all devices, and speaks of this file only once it was sent. */
  wasSent?: boolean;
}

/**
 * The order matters. A document that is too large is picked without content, so it would count as
 * unusable if its size weren't asked first. A failed upload comes last, as it says nothing about
 * the file itself.
 */
function problemOf({ asset, isBrokenImage, wasSent }: Choice, hasUploadFailed: boolean) {
  if (isTooLarge(asset)) return 'tooLarge';
  if (isBrokenImage || isUnusable(asset)) return 'unusable';
  return wasSent && hasUploadFailed ? 'notUploaded' : undefined;
}

const question = localize('LABEL')(
  'Are you sure this is the correct purchase receipt? You cannot \nedit or delete once uploaded.',
);

export function PurchaseReceiptScreen({ route }: ScreenProps<'PurchaseReceiptScreen'>) {
  const deviceId = route.params?.deviceId;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { devices, uploadDeviceReceiptStatus } = useAppSelector(selectDevices);
  // A late dismissal from the sheet clears this only if it still says 'sheet', so it can't close
  // the dialog.
  const [shown, show] = useState<'sheet' | 'question'>();
  const [choice, setChoice] = useState<Choice>();
  const device = devices.find(({ id }) => id === deviceId);
  const hasReceipt = device?.hasReceipt ?? false;

  // Pictures go to the zoom preview, PDFs to the viewer, which is handed base64 content. A PDF
  // without content opens nothing.
  function open(opened: ReceiptAsset = {}) {
    const { uri, base64, extension } = opened;
    if (!isPdf(opened)) {
      navigation.navigate('PurchaseReceiptFullScreenPreview', {
        uri,
        imageData: { base64Data: base64, extension },
      });
    } else if (base64) {
      navigation.navigate('PdfViewerScreen', {
        data: { type: 'BASE64', content: base64 },
        loadWithSpinner: false,
      });
    }
  }

  // An id is passed only while the device has a receipt and no file was chosen in this visit.
  // Right after an upload the chosen file is still at hand, so it is shown without a request.
  const stored = useStoredReceipt(hasReceipt && !choice ? deviceId : undefined, (receipt) => {
    // The answer can arrive after the user has moved on; without the focus check the viewer would
    // open over another screen.
    if (isPdf(receipt) && navigation.isFocused()) open(receipt);
  });
  const asset = choice?.asset ?? stored.receipt;
  const problem =
    choice && !hasReceipt ? problemOf(choice, uploadDeviceReceiptStatus === 'ERROR') : undefined;

  // Closes the dialog first, then stops if the id, content or extension is missing. `wasSent` is
  // set along with the dispatch, so that the upload status may from then on be read as this
  // file's.
  function upload() {
    show(undefined);
    const { base64: image, extension } = choice?.asset ?? {};
    if (!choice || deviceId === undefined || !image || !extension) return;
    dispatch(UploadDeviceReceipt({ id: deviceId, image, extension }));
    setChoice({ ...choice, wasSent: true });
  }

  return (
    <Container showFAB={false} contentContainerStyle={styles.body}>
      {hasReceipt || choice ? (
        <ReviewYourReceiptCard
          receiptAsset={asset}
          problem={stored.hasFailed ? 'notFetched' : problem}
          uploading={uploadDeviceReceiptStatus === 'LOADING'}
          getDeviceRecieptLoading={stored.isLoading}
          hasReceipt={hasReceipt}
          uploadedAt={device?.updatedAt}
          onPressUpload={() => show('question')}
          onPressCancel={() => setChoice(undefined)}
          onPressViewOrExpandButton={() => open(asset)}
          onPressTryAgain={stored.retry}
          onImageError={() => setChoice((before) => before && { ...before, isBrokenImage: true })}
        />
      ) : (
        <ChoosePurchaseReceiptCard onPressChooseFile={() => show('sheet')} />
      )}
      <UploadReceiptModal
        isVisible={shown === 'sheet'}
        onDismiss={() => show((before) => (before === 'sheet' ? undefined : before))}
        onSelectFileAsset={(chosen) => {
          // Closes the sheet, which doesn't hide by itself after a choice. The new choice carries
          // no `wasSent`, so an earlier file's failure isn't laid on it.
          show(undefined);
          setChoice({ asset: chosen });
        }}
      />
      <ReceiptUploadConfirmationDialog
        isVisible={shown === 'question'}
        message={question}
        confirmButtonLabel={localize('BUTTON')('Upload')}
        onCancel={() => show(undefined)}
        onConfirm={upload}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ body: { paddingTop: 16, paddingHorizontal: 16 } });
