/*
 * Draws the top of a device's details: a picture, the nickname, make and model, and one way into
 * editing. An IMEI decides between the phone picture with its number and the category picture
 * without one. Both edit controls call the same onPressEdit, so the caller decides which form
 * opens. LearnMore stands apart and takes no props.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { TextButton } from '@/ui/buttons/TextButton';
import { makeAndModel } from '@/ui/text/makeAndModel';
import { styled } from '@/ui/theme/styled';
import { CategoryImage } from '../pictures/CategoryImage';
import { RegisteredPhone } from '../pictures/RegisteredPhone';
import { formatPhoneNumber } from '../ui/formats';
import { StyledButton } from '../ui/StyledButton';
import { BodyText, Heading2Text, TitleText, TitleTextBold } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';
import { useEditDeviceNickname } from './subFeatures';
import type { DeviceDetails } from './useDeviceDetails';

interface DeviceHeadingProps {
  device: DeviceDetails;
  isIncomplete: boolean;
  isMatch: boolean;
  onPressEdit: () => void;
}

const learnMore = localize('LABEL')('Learn more about your device.');
/**
 * Made once at module level, so React sees the same component type on each render and doesn't
 * remount the icon.
 */
const PencilIcon = themedIcon(Pencil, 'primaryMain');

export function DeviceHeading({ device, isIncomplete, isMatch, onPressEdit }: DeviceHeadingProps) {
  // Called for home devices too, because hooks must run on each render; the answer counts only
  // when there is an IMEI.
  const mayRenamePhone = useEditDeviceNickname(device.lineNumber);
  const name = makeAndModel(device);
  // Missing details win over the other rule: an incomplete device gets the outlined button,
  // whatever its rights. Otherwise a device with an IMEI needs the right to be renamed, and one
  // without shows Edit unless isMatch is set.
  return (
    <>
      <Names>
        {device.imei ? (
          <RegisteredPhone size={90} />
        ) : (
          <CategoryImage imageReference={device.deviceType?.code} size={112} />
        )}
        <Nickname numberOfLines={1}>{device.nickName}</Nickname>
        {name !== '' && <Model accessibilityRole="header">{name}</Model>}
        {!!device.imei && <Heading2Text>{formatPhoneNumber(device.lineNumber)}</Heading2Text>}
      </Names>
      {isIncomplete ? (
        <StyledButton
          title="Add more details"
          variant="primaryMain"
          outline
          Icon={PencilIcon}
          onPress={onPressEdit}
        />
      ) : (
        (device.imei ? mayRenamePhone : !isMatch) && <TextButton text="Edit" onPress={onPressEdit} />
      )}
    </>
  );
}

export const LearnMore = () => <Invitation accessibilityRole="header">{learnMore}</Invitation>;

const Names = styled(View, { alignItems: 'center', gap: 6, paddingTop: 24 });
const Nickname = styled(BodyText, {
  maxWidth: '100%',
  marginTop: 10,
  fontSize: 12,
  letterSpacing: 1.5,
  textTransform: 'uppercase',
});
const Model = styled(TitleTextBold, { maxWidth: '100%', fontSize: 28, textAlign: 'center' });
const Invitation = styled(TitleText, {
  marginVertical: 24,
  fontSize: 20,
  fontWeight: '500',
  lineHeight: 25,
  letterSpacing: 0.25,
  textAlign: 'center',
});
