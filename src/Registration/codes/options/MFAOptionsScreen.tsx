/*
 * Keeps the chosen method, sends the code by it and opens the code screen once the gateway has
 * agreed. The real contacts go into the request, while the masked ones go to the presenter; both
 * travel on to the next screen. A refusal keeps the user here with a message.
 */
import { useState } from 'react';
import { LegalType } from '@/config/consentTypes';
import type { ScreenProps } from '@/config/routes';
import { sendMFACode } from '@/services/account/oneTimeCodes';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { legalTypeURL } from '@/services/consent/legalDocuments';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useSubmission } from '@/ui/forms/useSubmission';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { somethingWentWrong } from '../../account/somethingWentWrong';
import { PrivacyNoticeTappedEvent, TermsOfServiceTappedEvent } from '../../welcome/welcomeEvents';
import { Presenter } from './MFAOptionsPresenter';

/** Asks the account holder where the one-time code should go, and has it sent. */
export function MFAOptionsScreen({ route }: ScreenProps<'MFAOptionsScreen'>) {
  const { providedContacts, maskedContacts, mfaType } = route.params;
  const navigation = useAppNavigation();
  // The route gives the first choice; after that the user's own presses decide.
  const [method, setMethod] = useState(mfaType);

  // The event is tracked without waiting for the page, and a page that fails to open is passed
  // over silently.
  const openDocument = (type: LegalType, event: AnalyticsEvent) => {
    openWebUrl(legalTypeURL(type)).catch(ignore);
    analytics.trackEvent(event);
  };

  // A returned text becomes the error message; no return value means that the code was sent.
  const [sendCode, isSending, errorMessage] = useSubmission(async () => {
    const { email, lineNumber } = providedContacts;
    const sent = await sendMFACode({ email, lineNumber, method });
    if (!sent.success) return sent.reason ?? somethingWentWrong();
    // The user may have left while the request was under way, and must not be pulled to the code
    // screen then.
    if (navigation.isFocused()) {
      // Passes on the method that was used, not the route's, so that a resend goes the same way.
      navigation.navigate('MFACodeScreen', {
        authMode: 'register',
        providedContacts,
        maskedContacts,
        mfaType: method,
      });
    }
  });

  return (
    <Presenter
      sendMethod={method}
      email={maskedContacts.email}
      lineNumber={maskedContacts.lineNumber}
      onEmailPressed={() => setMethod('EMAIL')}
      onTextPressed={() => setMethod('SMS')}
      onPressTermsLink={() => openDocument(LegalType.Terms, TermsOfServiceTappedEvent())}
      onPressPrivacyLink={() => openDocument(LegalType.Privacy, PrivacyNoticeTappedEvent())}
      onContinue={sendCode}
      isSending={isSending}
      errorMessage={errorMessage}
    />
  );
}
