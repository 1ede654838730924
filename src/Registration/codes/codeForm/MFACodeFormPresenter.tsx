/*
 * Holds what the user types on the code screen and turns the caller's two actions into button
 * presses, toasts and a busy state. A full code goes to `onPressPrimaryButton`, whose answer
 * decides what follows: a toast means the code was right, undefined empties the field for another
 * try. New codes go through `useResendLimit`, and once that is used up the second button opens the
 * support sheet instead. The error text comes from the caller and is passed straight on to the
 * form.
 */
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { MfaContacts } from '@/config/routes/onboarding';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { aboveSupportButton } from '@/ui/toasts/aboveTabBar';
import { type ToastRequest, useToast } from '@/ui/toasts/toast';
import { TechSupportBottomSheet, type TechSupportSheet } from '../../support/TechSupportBottomSheet';
import { MFACodeForm } from './MFACodeForm';
import { useResendLimit } from './useResendLimit';

/**
 * The answer of a resend: `counts` goes on to `useResendLimit`, which then adds one after its
 * pause or unlocks the button at once.
 */
export interface ResendOutcome {
  /** Whether it was one of the two codes that a user can ask for. */
  counts: boolean;
  /**
   * Left out when no code was sent; the caller then reports through `errorMessage`.
   */
  toast?: ToastRequest;
}

interface PresenterProps {
  formTitle: string;
  email?: string;
  mfaType: MfaVerificationCode;
  maskedContacts?: MfaContacts;
  errorMessage?: string;
  /** Answers with the toast of a right code. */
  onPressPrimaryButton: (code: string) => Promise<ToastRequest | undefined>;
  onPressSecondaryButton: () => Promise<ResendOutcome>;
  onSubmitPartialCode: () => void;
}

/**
 * Sets the boxes, the prompt and the choice of handler together: with 5 digits the button calls
 * `onSubmitPartialCode`, with 6 it calls `submit`.
 */
const CODE_LENGTH = 6;

export function Presenter({
  formTitle,
  email,
  mfaType,
  maskedContacts,
  errorMessage,
  onPressPrimaryButton,
  onPressSecondaryButton,
  onSubmitPartialCode,
}: PresenterProps) {
  const [code, setCode] = useState('');
  // Stays 0 until the first layout; it lifts the resend toast clear of the primary button.
  const [buttonHeight, setButtonHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  const support = useRef<TechSupportSheet>(null);
  const { show } = useToast();

  // The offset is written last, so it replaces one that the request brings along. A button of 60
  // with a bottom inset of 34 gives 94.
  const showToast = (request: ToastRequest, above: number) =>
    show({ ...request, data: { ...request.data, offSet: above + bottom } } as ToastRequest);

  // A failed later step empties the field just as a refused code does. If the action throws,
  // neither the toast nor the clearing is reached.
  const [submit, isSubmitting] = useBusyAction(async () => {
    const toast = await onPressPrimaryButton(code);
    // The next screen is there by now, and may be a tab.
    if (toast) showToast(toast, aboveSupportButton);
    else setCode('');
  }, ignore);

  const { resend, isUsedUp, isLocked, isBusy } = useResendLimit(async () => {
    const outcome = await onPressSecondaryButton();
    if (outcome.toast) showToast(outcome.toast, buttonHeight);
    return outcome;
  });

  const label = localize('LABEL');
  // Without masked contacts, a code sent by e-mail shows the address as the caller passed it.
  const contact = mfaType === 'SMS' ? maskedContacts?.lineNumber : (maskedContacts?.email ?? email);
  return (
    <>
      <MFACodeForm
        testID="MFACodeForm"
        formTitle={formTitle}
        formPrompt={label('We’ve sent a one-time code to :\n{{contact}}', {
          contact,
          codeLength: String(CODE_LENGTH),
        })}
        codeLength={CODE_LENGTH}
        code={code}
        onCodeChange={setCode}
        errorMessage={errorMessage}
        primaryButtonText={localize('BUTTON')('Continue')}
        onPressPrimaryButton={code.length === CODE_LENGTH ? submit : onSubmitPartialCode}
        showPrimaryActivityIndicator={isSubmitting}
        onPrimaryButtonLayout={({ height }) => setButtonHeight(height)}
        disableSecondaryButton={isLocked}
        showSecodaryActivityIndicator={isBusy}
        {...(isUsedUp
          ? {
              secondaryActionPrompt: label('Still didn’t receive the code?'),
              secondaryButtonText: label('Contact Technical Support'),
              onPressSecondaryButton: () => support.current?.expand(),
            }
          : {
              secondaryActionPrompt: label('Didn’t receive the code?'),
              secondaryButtonText: localize('BUTTON')('Resend'),
              onPressSecondaryButton: resend,
            })}
      />
      <TechSupportBottomSheet ref={support} />
      <LoadingOverlay visible={isSubmitting} />
    </>
  );
}
