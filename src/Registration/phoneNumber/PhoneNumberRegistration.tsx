/*
 * Describes a form with a single phone number, which makeFormScreen turns into a screen. The
 * number is typed or comes from the phone itself, and registerPhone takes it from there.
 */
import { localize } from '@/localization/localize';
import { addPhoneNumberListener, showPhoneNumberPrompt } from '@/services/phoneNumberHint';
import { makeFormScreen } from '@/ui/forms/makeFormScreen';
import { InformationCollectionDisclosure } from '../notices/InformationCollectionDisclosure';
import { registerPhone } from './registerPhone';

/**
 * Shared by the button and the disclosure, so the notice can't name the button by other words than
 * it bears.
 */
const submit = localize('BUTTON')('Submit');

export const PhoneNumberRegistration = makeFormScreen({
  title: localize('LABEL')('What’s your phone number?'),
  prompt: localize('LABEL')('This will help us identify your device.'),
  inputs: ['PhoneNumberInput'],
  primaryButtonTitle: submit,
  consentText: <InformationCollectionDisclosure buttonText={submit} disclosureType="REGISTER" />,
  preFillEffect: (_screen, setPhoneNumber) => {
    // The number arrives through the listener below and not as the result of this call, so there
    // is nothing to wait for.
    void showPhoneNumberPrompt();
    const listener = addPhoneNumberListener(setPhoneNumber);
    return () => listener.remove();
  },
  onContinue: ({ navigation }, phoneNumber) => registerPhone(navigation, phoneNumber),
});
