/*
 * Invites the user to pick a receipt file, before there is one to look at. The card holds no
 * state: its button calls `onPressChooseFile`, and the caller decides what opens.
 */
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Upload from 'lucide-react-native/icons/upload';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { Callout, Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CardTitle, ReceiptCard, WideButton } from './receiptStyles';

/**
 * A component rather than an element, since it needs the theme hook and the button takes an `Icon`
 * to render by itself.
 */
const UploadIcon = () => <Upload color={useTheme().colors.textInverted} size={20} aria-hidden />;

/**
 * The 6 MB in the text has to agree with the limit in `receiptAsset`, which refuses 6,000,000
 * bytes or more; change both together.
 */
export function ChoosePurchaseReceiptCard({ onPressChooseFile }: { onPressChooseFile: () => void }) {
  const { colors } = useTheme();
  return (
    <ReceiptCard>
      <ReceiptText color={colors.primaryMain} size={72} strokeWidth={1} style={styles.icon} aria-hidden />
      <CardTitle accessibilityRole="header">
        {localize('TITLE')('Keep a record of your purchase \nfor easy access.')}
      </CardTitle>
      <Callout style={styles.text}>
        {localize('LABEL')('Receipt should show purchase date,\nstore name, device name and price.')}
      </Callout>
      <WideButton
        title={localize('BUTTON')('Choose a File')}
        variant="primaryMain"
        Icon={UploadIcon}
        onPress={onPressChooseFile}
      />
      <Subhead style={styles.text}>{localize('LABEL')('File must be less than 6 MB.')}</Subhead>
    </ReceiptCard>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  text: { fontWeight: '400', textAlign: 'center' },
});
