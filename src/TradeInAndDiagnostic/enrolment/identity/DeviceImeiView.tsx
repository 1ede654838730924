/*
 * Shows the IMEI form: instructions for the current platform, the field and a Continue button. The
 * view owns the typed number and hands it out only through onContinue, while the caller owns the
 * search and reports it as isBusy. A number saved earlier is filled in when the view mounts.
 */
import { useEffect, useState } from 'react';
import { localize } from '@/localization/localize';
import { startDeviceInfoSettings } from '@/platform/androidSettings';
import { isAndroid } from '@/platform/operatingSystem';
import { getImei } from '@/services/imeiStore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { CalloutCard } from '@/ui/cards/CalloutCard';
import { genericInput } from '@/ui/inputs/genericInput';
import { defaultValidation, formatImei, parseImei } from '@/ui/inputs/imei/imei';
import { useEagerError } from '@/ui/inputs/imei/useEagerError';
import { NumberedList } from '@/ui/text/NumberedList';
import { Body } from '@/ui/text/typography';
import { ContinueButton, LinkText, Step } from '../parts/Step';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Only the first step differs by platform; the other two are shared.
 */
function getPlatformInfo() {
  const imeiInstructions = [
    isAndroid ? label('Go to Settings > About.') : label('Go to Settings > General > About.'),
    label('Scroll down to IMEI number.'),
    label('Touch and hold the number to copy.'),
  ];
  return { isAndroid, imeiInstructions };
}

/**
 * The settings link is drawn on Android only, so iPhone users follow the written steps.
 */
function DeviceImeiCard() {
  const platform = getPlatformInfo();
  return (
    <CalloutCard title={title('HOW TO FIND YOUR IMEI NUMBER')}>
      <NumberedList lines={platform.imeiInstructions} />
      {platform.isAndroid && (
        <Touchable
          accessibilityRole="link"
          style={{ alignSelf: 'flex-end', marginTop: 12 }}
          onPress={startDeviceInfoSettings}
        >
          <LinkText>{label('Open Settings')}</LinkText>
        </Touchable>
      )}
    </CalloutCard>
  );
}

/**
 * Built once at module level, so the input keeps its component type, and with it its focus,
 * between renders.
 */
const DeviceImeiInput = genericInput({
  textInputProps: { keyboardType: 'numeric', maxLength: 18, minTextInputHeight: 50 },
  defaultLabel: 'IMEI Number',
  defaultValidate: defaultValidation,
  defaultFormat: formatImei,
  defaultParse: parseImei,
  defaultErrorMessage: label('IMEI is not valid. Please try again.'),
});

/**
 * While isBusy is true, the field is locked and the button shows its loading state, so the number
 * can't change during a search.
 */
interface DeviceImeiViewProps {
  onClose: () => void;
  onContinue: (imei: string) => void;
  isBusy: boolean;
}

/**
 * Continue stays disabled until defaultValidation accepts the number, so onContinue never receives
 * one that fails this check.
 */
export function DeviceImeiView({ onClose, onContinue, isBusy }: DeviceImeiViewProps) {
  const [imei, setImei] = useState('');
  const { showError, focus } = useEagerError(imei);
  // The store answers after the first render, when the user may already be typing, so typed text
  // wins. With "35" typed, a stored number is dropped; with an empty field it is filled in; with
  // nothing stored the field stays empty.
  useEffect(() => void getImei().then((stored) => setImei((typed) => typed || stored || '')), []);
  return (
    <Step
      bar={{ onClose, hideBackButton: true }}
      heading={title('Enter your IMEI Number and Tap Continue.')}
      buttons={
        <ContinueButton
          disabled={!defaultValidation(imei)}
          isLoading={isBusy}
          onPress={() => onContinue(imei)}
        />
      }
    >
      <Body>{label('Your IMEI will be used to identify this device.')}</Body>
      <DeviceImeiCard />
      <DeviceImeiInput
        {...focus}
        value={imei}
        onChangeValue={setImei}
        editable={!isBusy}
        showError={showError}
      />
    </Step>
  );
}
