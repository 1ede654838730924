/*
 * Shows a device's coverage as a card. A request to add the device replaces everything else when
 * its flag is set. Otherwise the card runs from the IMEI and start date through the covers to the
 * claim and receipt links, which need both a cover and leave to file claims. The decisions about
 * cover come in as props; the store is read just for whether receipts can be uploaded.
 */
import ClipboardPen from 'lucide-react-native/icons/clipboard-pen';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import ShieldOff from 'lucide-react-native/icons/shield-off';
import Upload from 'lucide-react-native/icons/upload';
import { localize } from '@/localization/localize';
import { useAppSelector } from '@/services/appStore';
import { FlatCard } from '@/ui/cards/FlatCard';
import { HorizontalDivider } from '@/ui/text/HorizontalDivider';
import { TextLinkWithImage } from '@/ui/text/TextLinkWithImage';
import { styled } from '@/ui/theme/styled';
import { selectUserData } from '../selectors';
import { formatDate } from '../ui/formats';
import { Heading2Text } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';
import { AccidentalDamage, BreakdownCoverage, commonPerils, HeaderText, LossAndTheft, Row } from './sections';

const texts = {
  breakdown:
    "Protects your covered devices in case of power surge or mechanical breakdown after the manufacturer's warranty expires.",
  title: localize('TITLE')('Coverage Details'),
  imei: localize('LABEL')('IMEI Number:'),
  since: localize('LABEL')('Covered Since:'),
  addDevice: localize('LABEL')('Add a device to view coverage details and access claims.'),
  notCovered: localize('LABEL')(
    'Device does not qualify for Mechanical Breakdown or Accidental Damage coverage.',
  ),
  unknown: localize('LABEL')(
    "We can't seem to find the coverage information for this device. Please add more details to view coverage.",
  ),
  addFirst: localize('LABEL')('You have to add the device to file a claim.'),
  fileClaim: localize('BUTTON')('File a Claim'),
  viewReceipt: localize('BUTTON')('View Receipt'),
  uploadReceipt: localize('BUTTON')('Upload Purchase Receipt'),
};

/**
 * The label brings its own colon: "IMEI Number: 123".
 */
const labelled = (label: string, value: string) => `${label} ${value}`;

const ClaimIcon = themedIcon(ClipboardPen, 'iconPrimary');
const ReceiptIcon = themedIcon(ReceiptText, 'iconPrimary');
const UploadIcon = themedIcon(Upload, 'iconPrimary');
const NotCoveredIcon = themedIcon(ShieldOff, 'iconPrimary');

interface ClaimBlockProps {
  /**
   * Keeps the link in view but disabled, with a line saying that the device must be added first.
   */
  disableFileClaim: boolean;
  /** Absent where there is no page to file a claim on. */
  onPressFileClaim?: () => void;
  /**
   * Not enough by itself: the user's data must have receipt upload enabled too.
   */
  showReceiptUploadButton: boolean;
  /**
   * Undefined counts as no receipt, so the link offers an upload.
   */
  hasReceipt?: boolean;
  /**
   * Called for viewing and for uploading alike; the receiver tells them apart if it needs to.
   */
  onPressReceiptButton: () => void;
}

interface CoverageDetailsProps extends ClaimBlockProps {
  showAddDeviceCoverageMessage: boolean;
  imei?: string | null;
  /**
   * When absent, the line with the date is left out.
   */
  coverageStart?: Date;
  accidentalDamageCovered: boolean;
  mechanicalBreakdownCovered: boolean;
  /**
   * Matters when nothing is covered: a known type is told that it doesn't qualify, an unknown one
   * that more details are needed.
   */
  hasDeviceType: boolean;
  canFileClaim: boolean;
}

/** What a device is covered for, and the ways to a claim and to its receipt. */
export function CoverageDetails(props: CoverageDetailsProps) {
  const { imei, coverageStart, accidentalDamageCovered, mechanicalBreakdownCovered, hasDeviceType } = props;
  // Either cover is enough for the claim block. With neither, a sentence takes the place of the
  // sections and there are no links, whatever canFileClaim says.
  const isCovered = accidentalDamageCovered || mechanicalBreakdownCovered;
  // Comes first, so an IMEI or a cover passed along with this flag isn't shown.
  if (props.showAddDeviceCoverageMessage) {
    return (
      <Panel>
        <HeaderText accessibilityRole="header">{texts.title}</HeaderText>
        <Sentence>{texts.addDevice}</Sentence>
      </Panel>
    );
  }
  // The double negation turns an empty IMEI into false; the empty string itself would be left as a
  // child outside a text element, which React Native doesn't accept. An IMEI adds the loss and
  // theft section independently of the two covers.
  return (
    <Panel>
      {!!imei && <HeaderText selectable>{labelled(texts.imei, imei)}</HeaderText>}
      {coverageStart && <Since>{labelled(texts.since, formatDate(coverageStart))}</Since>}
      <Title accessibilityRole="header">{texts.title}</Title>
      {!!imei && <LossAndTheft />}
      {accidentalDamageCovered && <AccidentalDamage perils={commonPerils} />}
      {mechanicalBreakdownCovered && <BreakdownCoverage>{texts.breakdown}</BreakdownCoverage>}
      {!isCovered && (
        <Row>
          {hasDeviceType && <NotCoveredIcon />}
          <Sentence>{hasDeviceType ? texts.notCovered : texts.unknown}</Sentence>
        </Row>
      )}
      {isCovered && props.canFileClaim && <ClaimBlock {...props} />}
    </Panel>
  );
}

/**
 * The two links are independent, and the divider appears if at least one does. With no claim
 * callback and upload disabled, nothing is drawn, so no stray line ends the card.
 */
function ClaimBlock({ disableFileClaim, onPressFileClaim, hasReceipt, ...receipt }: ClaimBlockProps) {
  const { receiptUploadEnabled } = useAppSelector(selectUserData);
  const offersReceipt = receiptUploadEnabled && receipt.showReceiptUploadButton;
  return (
    <>
      {(onPressFileClaim || offersReceipt) && <HorizontalDivider />}
      {onPressFileClaim && (
        <TextLinkWithImage
          icon={<ClaimIcon fill={disableFileClaim ? '#959595' : undefined} />}
          linkText={texts.fileClaim}
          onPress={onPressFileClaim}
          disabled={disableFileClaim}
          disabledSubText={texts.addFirst}
        />
      )}
      {offersReceipt && (
        <TextLinkWithImage
          icon={hasReceipt ? <ReceiptIcon /> : <UploadIcon />}
          linkText={hasReceipt ? texts.viewReceipt : texts.uploadReceipt}
          onPress={receipt.onPressReceiptButton}
        />
      )}
    </>
  );
}

const Panel = styled(FlatCard, { paddingHorizontal: 17, paddingVertical: 24 });
const Title = styled(HeaderText, { marginBottom: 24 });
/**
 * Builds on Title, and so keeps its bottom margin of 24. These constants are evaluated in order,
 * so Title has to be defined above.
 */
const Since = styled(Title, { fontSize: 12 });
/**
 * Shrinks so that the text wraps beside the icon in a row.
 */
const Sentence = styled(Heading2Text, { flexShrink: 1, lineHeight: 24 });
