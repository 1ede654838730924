/*
 * Shows a sheet about one enrolled phone: a band with its picture, model and a link to its
 * details, then its name and number, then a card for filing a claim. Feature hooks decide which of
 * the actions appear. The sheet keeps no state: visibility, device and the handlers come from the
 * parent, and a press on an action only calls back. Closing the sheet before navigating is
 * therefore the parent's task.
 */
import ClipboardPen from 'lucide-react-native/icons/clipboard-pen';
import { View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import { HorizontalDivider } from '@/ui/text/HorizontalDivider';
import { makeAndModel } from '@/ui/text/makeAndModel';
import { styled, theme } from '@/ui/theme/styled';
import { useFileClaim, useReassignDevice, useViewDeviceDetails } from '../details/subFeatures';
import { RegisteredPhone } from '../pictures/RegisteredPhone';
import type { InventoryDevice } from '../records';
import { formatPhoneNumber } from '../ui/formats';
import { lightShadow } from '../ui/page';
import { Heading2Text, SheetHeading, SheetText } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';

const texts = {
  viewDetails: 'View Device Detail',
  userInfo: 'User Info',
  reassign: 'Reassign Device',
  fileClaim: 'File a Claim',
};

interface SheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * Undefined until a first phone has been selected. The sheet is rendered even then, so each text
   * has a placeholder, such as "No Nickname", and the details link does nothing.
   */
  device?: InventoryDevice;
  onPressViewDetails: (device: InventoryDevice) => void;
  /** Absent where there is no page to file a claim on. */
  onPressFileClaim?: () => void;
}

export function MobileDeviceDetailsBottomSheet({
  isVisible,
  onDismiss,
  device,
  onPressViewDetails,
  onPressFileClaim,
}: SheetProps) {
  const canViewDetails = useViewDeviceDetails();
  const canReassign = useReassignDevice();
  // The claim card needs both this feature and onPressFileClaim. With the feature on but no
  // handler, the divider and the card are left out together.
  const canFileClaim = useFileClaim();
  return (
    <BottomSheetWrapper isVisible={isVisible} onDismiss={onDismiss} label={texts.userInfo}>
      <Band>
        <RegisteredPhone size={80} />
        <BandTexts>
          <Model accessibilityRole="header" numberOfLines={1}>
            {device ? makeAndModel(device) : 'Device Model'}
          </Model>
          {canViewDetails && (
            <Touchable onPress={() => device && onPressViewDetails(device)}>
              <Link>{texts.viewDetails}</Link>
            </Touchable>
          )}
        </BandTexts>
      </Band>
      <Section>
        <SheetHeading accessibilityRole="header">{texts.userInfo}</SheetHeading>
        <Fact label="Device Name:" value={device ? device.nickName : 'No Nickname'} />
        <Fact label="Phone Number:" value={device ? formatPhoneNumber(device.lineNumber) : 'No Number'} />
        {canReassign && <Mark>{texts.reassign}</Mark>}
        {canFileClaim && onPressFileClaim && (
          <View style={{ marginTop: 8 }}>
            <HorizontalDivider />
            <FileClaimCard onPress={onPressFileClaim} />
          </View>
        )}
      </Section>
    </BottomSheetWrapper>
  );
}

/**
 * The label keeps its own width and the value fills the rest, aligned right, so that a long value
 * wraps within its own column.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <Row>
    <SheetText>{label}</SheetText>
    <Value>{value}</Value>
  </Row>
);

/**
 * Made once at module level. Made during a render, it would be a new component type each time, and
 * React would mount the icon anew.
 */
const ClaimIcon = themedIcon(ClipboardPen, 'primaryMain');

const FileClaimCard = ({ onPress }: { onPress: () => void }) => (
  <ClaimCard onPress={onPress}>
    <ClaimText>{texts.fileClaim}</ClaimText>
    <ClaimIcon />
  </ClaimCard>
);

/**
 * The components above read these constants only when they render, so they may stand before them.
 * Between the constants the order matters: Band is built from Row, and Mark from Link, while the
 * module loads, so each base must come first.
 */
const Row = styled(View, { flexDirection: 'row', gap: 16 });
const Band = styled(Row, {
  minHeight: 112,
  alignItems: 'center',
  paddingHorizontal: 24,
  backgroundColor: '#f0f6fc',
});
const BandTexts = styled(View, { flex: 1, alignItems: 'center', gap: 8 });
const Model = styled(Heading2Text, { maxWidth: '100%', fontSize: 20, fontWeight: '500', lineHeight: 24 });
const Link = styled(Heading2Text, { fontWeight: '600', color: theme.colors.primaryMain });
const Mark = styled(Link, { textAlign: 'right' });
const Section = styled(View, { padding: 24, gap: 16 });
const Value = styled(SheetText, { flex: 1, fontWeight: '500', textAlign: 'right' });
const ClaimText = styled(Heading2Text, { flex: 1, fontWeight: '600', color: 'rgba(0, 0, 0, 0.87)' });
const ClaimCard = styled(Touchable, {
  ...lightShadow,
  minHeight: 64,
  padding: 16,
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 0.5,
  borderRadius: 13,
  borderColor: 'rgba(0, 0, 0, 0.15)',
  backgroundColor: 'white',
});
