/*
 * Tells the user that the device must pass a diagnostic test and lists what the plan then covers.
 * The route's device type supplies a code, which picks the heading and the next screen, and the
 * coverage flags, which pick the bullets. Both may be missing: the screen then speaks of a phone
 * and shows no list.
 */
import { useIsFocused } from '@react-navigation/native';
import { Text } from 'react-native';
import { DeviceType, deviceKindByCode } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import type { Coverages } from '@/config/routes/enrolment';
import { localize } from '@/localization/localize';
import { useBackListener } from '@/ui/navigation/useBackListener';
import { Body } from '@/ui/text/typography';
import { Bullet } from '../parts/Bullet';
import { ContinueButton, Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const title = localize('TITLE');
const label = localize('LABEL');

const headings = {
  [DeviceType.Watch]: title('Smartwatches must pass a diagnostic test to get protection.'),
  [DeviceType.Tablet]: title('Tablets must pass a diagnostic test to get protection.'),
  [DeviceType.Phone]: title('Smartphones must pass a diagnostic test to get protection.'),
};

export function CoverageDescriptionScreen({ route }: ScreenProps<'CoverageDescriptionScreen'>) {
  const { code, coverages } = route.params?.deviceType ?? {};
  // A code without an entry in deviceKindByCode is treated as a phone, so the heading and goOn
  // always have a kind to work with.
  const deviceType = deviceKindByCode[code ?? ''] ?? DeviceType.Phone;
  const { navigation, bar, close } = useEnrolmentNavigation();

  // Returning true marks the hardware back press as handled, so it closes the enrolment instead of
  // popping one screen. The focus flag keeps the listener from acting while another screen lies on
  // top.
  useBackListener(() => {
    close();
    return true;
  }, useIsFocused());

  // Phones are first asked a further question, while watches and tablets go straight to the
  // diagnostics introduction with their type.
  const goOn = () =>
    deviceType === DeviceType.Phone
      ? navigation.navigate('SmartPhoneWebOrSDKScreen')
      : navigation.navigate('DeviceDiagnosticsModalScreen', { deviceType });

  return (
    <Step bar={bar} heading={headings[deviceType]} buttons={<ContinueButton onPress={goOn} />}>
      <Body>{label('Once the device has successfully passed you’re covered for:')}</Body>
      {coverages && <CoverageList {...coverages} />}
    </Step>
  );
}

/**
 * Call it only when at least one flag is true, as CoverageList does; with both false it would
 * still answer with the theft text. Loss alone gives "Replacement for loss.", both give the
 * combined sentence.
 */
function replacementText(hasLoss: boolean, hasTheft: boolean): string {
  if (hasLoss && hasTheft) return label('Replacement for loss and theft.');
  return hasLoss ? label('Replacement for loss.') : label('Replacement for theft.');
}

const CoverageList = ({ hasAccidentalDamage, hasMechanicalDamage, hasLoss, hasTheft }: Coverages) => (
  <>
    {hasAccidentalDamage && <Bullet>{label('Accidental physical damage, like drops and spills.')}</Bullet>}
    {hasMechanicalDamage && (
      <Bullet>{label('Mechanical or electrical failure and power surge protection.')}</Bullet>
    )}
    {(hasLoss || hasTheft) && (
      <Bullet>
        {replacementText(hasLoss, hasTheft)}
        <Text style={{ fontWeight: '500' }}>
          {label(' (Device must be active on any U.S. carrier network)')}
        </Text>
      </Bullet>
    )}
  </>
);
