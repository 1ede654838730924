/*
 * Shows one receipt, either a chosen file awaiting upload or the stored one, with its problem and
 * the buttons that fit. The parent holds the state; this card turns `hasReceipt`, `problem` and
 * the loading flags into what is visible. A picture gets an inline preview, while a PDF or an
 * unusable file gets a row with its name.
 */
import { StyleSheet } from 'react-native';
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { PurchaseReceiptErrorMessage } from './PurchaseReceiptErrorMessage';
import { problems } from './problems';
import { FileRow, ReceiptImage } from './ReceiptPreview';
import { isPdf, type ReceiptAsset } from './receiptAsset';
import { CardTitle, ReceiptCard, WideButton } from './receiptStyles';

interface ReviewYourReceiptCardProps {
  receiptAsset?: ReceiptAsset;
  problem?: keyof typeof problems;
  uploading: boolean;
  getDeviceRecieptLoading: boolean;
  hasReceipt: boolean;
  uploadedAt?: string;
  onPressUpload: () => void;
  onPressCancel: () => void;
  onPressViewOrExpandButton: () => void;
  onPressTryAgain: () => void;
  onImageError: () => void;
}

const button = localize('BUTTON');

/**
 * Needs a moment that parses. The card's test `Date.parse(uploadedAt) > 0` keeps out other text,
 * which gives NaN, and also a zero date at the start of 1970.
 */
const uploadedOn = (moment: string) =>
  localize('LABEL')('Uploaded: {{date}}', {
    date: localDate(new Date(moment), { month: 'long', day: 'numeric', year: 'numeric' }),
  });

/**
 * Upload is off for a file that can't be sent, but stays on after `notUploaded`, so that the same
 * file can be tried again. While an upload runs Cancel is off too, which keeps the choice in place
 * until the answer comes.
 */
export function ReviewYourReceiptCard(props: ReviewYourReceiptCardProps) {
  const {
    receiptAsset: asset,
    problem,
    uploading,
    hasReceipt,
    uploadedAt,
    onPressViewOrExpandButton: open,
  } = props;
  const { colors } = useTheme();
  // An unusable file gets the row even if its extension is that of a picture. One that is too
  // large or failed to upload still gets its preview.
  const isImage = asset && !isPdf(asset) && problem !== 'unusable';
  return (
    <ReceiptCard>
      <CardTitle accessibilityRole="header">{localize('TITLE')('Review Your Receipt')}</CardTitle>
      {props.getDeviceRecieptLoading && (
        <BusyIndicator size="large" color={colors.primaryMain} style={styles.spinner} />
      )}
      {isImage && <ReceiptImage asset={asset} onOpen={open} onError={props.onImageError} />}
      {asset && !isImage && (
        <FileRow asset={asset} onOpen={asset.base64 && problem !== 'unusable' ? open : undefined} />
      )}
      {isImage && hasReceipt && uploadedAt && Date.parse(uploadedAt) > 0 && (
        <Subhead style={styles.date}>{uploadedOn(uploadedAt)}</Subhead>
      )}
      {problem && <PurchaseReceiptErrorMessage {...problems[problem]} />}
      {problem === 'notFetched' && (
        <WideButton title={button('Try Again')} variant="primaryMain" onPress={props.onPressTryAgain} />
      )}
      {!hasReceipt && (
        <>
          <WideButton
            title={button('Upload')}
            variant="primaryMain"
            loading={uploading}
            disabled={uploading || problem === 'tooLarge' || problem === 'unusable'}
            onPress={props.onPressUpload}
          />
          <WideButton
            title={button('Cancel')}
            variant="ghost"
            disabled={uploading}
            onPress={props.onPressCancel}
          />
        </>
      )}
    </ReceiptCard>
  );
}

/**
 * The spinner has the height of the image preview, 270, so the card hardly jumps when a picture
 * replaces it.
 */
const styles = StyleSheet.create({
  spinner: { height: 270 },
  date: { fontWeight: '400', textAlign: 'center' },
});
