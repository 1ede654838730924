/*
 * Draws the cards for mobile devices in the list's footer, one for a covered phone and one for a
 * device whose tests are pending. Both take the same props as the home device card and pass the
 * whole device to onPress. They share a base card for shadow, spacing and border, on which each
 * sets its own height and colours.
 */
import { View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { makeAndModel } from '@/ui/text/makeAndModel';
import { Title3Emphasized } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { getDeviceTye, NeedsTestComponent } from '../pending/needsTest';
import { CategoryImage } from '../pictures/CategoryImage';
import { RegisteredPhone } from '../pictures/RegisteredPhone';
import { DefaultAppTheme } from '../ui/DefaultAppTheme';
import { formatPhoneNumber } from '../ui/formats';
import { lightShadow } from '../ui/page';
import { BodyText, BodyTextPrimary, Heading2Text } from '../ui/texts';
import type { DeviceCardProps } from './HomeDeviceCard';

export const MobilePhoneCard = ({ device, onPress }: DeviceCardProps) => (
  <Covered onPress={() => onPress(device)}>
    <Picture>
      <RegisteredPhone size={90} />
    </Picture>
    <Names>
      <Heading2Text numberOfLines={2}>{device.nickName}</Heading2Text>
      <BodyText>{formatPhoneNumber(device.lineNumber)}</BodyText>
      <Model>{makeAndModel(device)}</Model>
    </Names>
  </Covered>
);

/**
 * Shows the kind of device instead of nickname and number. The badge is positioned absolutely in
 * the top right corner, so it takes no room in the row and the kind gets all the width beside the
 * picture.
 */
export const DiagnosticNotPassed = ({ device, onPress }: DeviceCardProps) => (
  <Pending onPress={() => onPress(device)}>
    <CategoryImage imageReference={device.deviceType?.code} size={64} />
    <Kind>{getDeviceTye(device.deviceType)}</Kind>
    <NeedsTestComponent style={{ position: 'absolute', top: 0, right: 0 }} />
  </Pending>
);

/**
 * Must stand before Covered and Pending, which are built from it while the module loads.
 */
const Card = styled(Touchable, {
  ...lightShadow,
  marginTop: 20,
  marginHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 1,
  borderRadius: 8,
});
const Covered = styled(Card, {
  minHeight: 128,
  borderColor: '#99c9e3',
  backgroundColor: DefaultAppTheme.colors.backgroundPrimaryLight,
});
const Picture = styled(View, { flex: 1, alignItems: 'center' });
/**
 * Shares the row with Picture at about 1.3 to 1, so the texts get some 57% of the width and the
 * picture some 43%.
 */
const Names = styled(View, { flex: 1.3, gap: 4, paddingVertical: 12, paddingRight: 12 });
const Model = styled(BodyTextPrimary, { fontSize: 16 });
const Pending = styled(Card, {
  minHeight: 118,
  borderColor: theme.colors.primary,
  backgroundColor: theme.colors.DiagnosticNotDoneCardBackground,
});
const Kind = styled(Title3Emphasized, { flex: 1, color: theme.colors.primary });
