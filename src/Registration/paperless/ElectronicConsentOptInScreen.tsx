/*
 * Collects the account level and the agreement to the consent document, then takes one of two
 * ways. During registration, when consentParams is present, the choice is only stored on the phone
 * and the flow moves on to ConsentScreen. From the settings it goes through changePaperlessChoice
 * at once, and the screens close. Errors from saving and from opening the document share one
 * message line above the button.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LegalType } from '@/config/consentTypes';
import { TECH_SUPPORT_PHONE_NUMBER } from '@/config/environment';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAppInstall } from '@/services/account/useAppInstall';
import { useAnalytics } from '@/services/analytics/analytics';
import { legalTypeURL } from '@/services/consent/legalDocuments';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ErrorText } from '@/ui/forms/RegistrationFormStyles';
import { useSubmission } from '@/ui/forms/useSubmission';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body1, Title3 } from '@/ui/text/typography';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { failureText } from '../consent/failureText';
import { MiskelEconsentPersistance, type PaperlessLevel } from '../miskelEconsentPersistance';
import { AccountHolderChoice } from './AccountHolderChoice';
import { changePaperlessChoice } from './changePaperlessChoice';
import { DescriptiveCheckbox } from './DescriptiveCheckbox';
import { PaperlessPage } from './PaperlessPage';
import { AuthorizedAccountHolderTappedEvent, UnAuthorizedAccountHolderTappedEvent } from './paperlessEvents';

/** Documents on the phone need the user's agreement, and it matters whose account it is. */
export function ElectronicConsentOptInScreen({
  route,
}: Pick<ScreenProps<'ElectronicConsentOptInScreen'>, 'route'>) {
  // ElectronicConsentScreen leaves this undefined when it was opened from the settings, so its
  // presence tells the two ways apart.
  const { consentParams } = route.params;
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const lineNumber = useAppInstall()?.lineNumber;
  const [level, setLevel] = useState<PaperlessLevel>();
  // Kept apart from the level, and both are needed: the button stays disabled until a level is
  // chosen and the box is ticked.
  const [isAgreed, setAgreed] = useState(false);

  // The fourth value lets openDocument write to the same error line. The loading overlay covers
  // only the settings way; during registration the button alone shows the progress.
  const [optIn, isSaving, errorMessage, setErrorMessage] = useSubmission(async () => {
    // The disabled button already prevents this case; the check also narrows level to a defined
    // value for the choice below.
    if (!level) return;
    const choice = { level, consented: 'Yes' } as const;
    if (consentParams) {
      // Storing also records the date as unsent, so the choice can be handed over later, as
      // miskelConsent does. It has to finish before the navigation, or the next screen could open
      // without a saved choice.
      await MiskelEconsentPersistance.setMiseklEconsent(choice);
      // Names the offer rather than this screen as the parent, so ConsentScreen gets the same
      // value whether the user accepted or declined.
      navigation.navigate('ConsentScreen', { ...consentParams, parentRouteName: 'ElectronicConsentScreen' });
      return;
    }
    // A returned failure keeps the screen open with its level and tick intact, ready for another
    // try.
    const failure = await changePaperlessChoice(choice, lineNumber);
    if (failure) return failure;
    const isHolder = level === 'Account';
    analytics.trackEvent(
      isHolder ? AuthorizedAccountHolderTappedEvent() : UnAuthorizedAccountHolderTappedEvent(),
    );
    // Two screens go, this one and the offer that led here, which brings the user back to the
    // settings. If the user has already left, nothing is popped.
    if (navigation.isFocused()) navigation.pop(2);
  }, failureText);

  // The catch turns a document that can't be opened into a visible message; without it the
  // rejection would go unhandled.
  const openDocument = () =>
    openWebUrl(legalTypeURL(LegalType.UserElectronicConsent)).catch((error) =>
      setErrorMessage(failureText(error)),
    );

  return (
    <PaperlessPage>
      <Title3 accessibilityRole="header">
        {localize('TITLE')(
          "To opt in to receive communications related to your device protection coverage electronically, please confirm you're the account holder.",
        )}
      </Title3>
      <AccountHolderChoice
        level={level}
        onChange={setLevel}
        notHolderText={localize('BUTTON')("No, I'm not the Authorized Account Holder")}
      />
      <DescriptiveCheckbox
        testID="consent-button-0"
        text={localize('LABEL')(
          'I have read the Consent to Conduct Business Electronically and agree to receive all device protection coverage documents, notices, and communications associated with my account via text message to my Wendrix mobile number on record. I may opt out at any time through the Tarsko, or by calling  {{phoneNumber}}. I may also request a paper copy of my documents at any time.',
          { phoneNumber: TECH_SUPPORT_PHONE_NUMBER },
        )}
        hyperLinkText={localize('LABEL')('Consent to Conduct Business Electronically')}
        onOpen={openDocument}
        agreedTo={isAgreed}
        setAgreedTo={setAgreed}
      />
      <View>
        <ErrorText>{errorMessage}</ErrorText>
        <DarkButton
          submitType
          testID="allow-button"
          title={localize('BUTTON')('Continue')}
          disabled={!level || !isAgreed}
          isLoading={isSaving}
          onPress={optIn}
        />
      </View>
      <Body1>
        {localize('LABEL')(
          'Please note, to view and keep these documents, you’re required to have Internet connectivity, an up-to-date browser, PDF software, and sufficient storage or a printer.',
        )}
      </Body1>
      <LoadingOverlay visible={isSaving && !consentParams} />
    </PaperlessPage>
  );
}
