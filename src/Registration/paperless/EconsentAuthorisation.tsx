/*
 * Lets a user who gets documents electronically return to mail. The chosen level goes with the
 * answer 'No' to changePaperlessChoice, and useSubmission supplies the busy flag and the error
 * text around that call. Only after a successful change is the event tracked and the screen
 * closed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppInstall } from '@/services/account/useAppInstall';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ErrorText } from '@/ui/forms/RegistrationFormStyles';
import { useSubmission } from '@/ui/forms/useSubmission';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body, Title3 } from '@/ui/text/typography';
import type { PaperlessLevel } from '../miskelEconsentPersistance';
import { AccountHolderChoice } from './AccountHolderChoice';
import { changePaperlessChoice } from './changePaperlessChoice';
import { PaperlessPage } from './PaperlessPage';
import { PaperlessPicture } from './PaperlessPicture';
import {
  AuthorizedAccountHolderOptOutTappedEvent,
  UnAuthorizedAccountHolderOptOutTappedEvent,
} from './paperlessEvents';

/** Goes back to documents by mail. */
export function EconsentAuthorisation() {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  // Stays undefined while there is no app install, and is passed on that way.
  const lineNumber = useAppInstall()?.lineNumber;
  const [level, setLevel] = useState<PaperlessLevel>();

  const [optOut, isSaving, errorMessage] = useSubmission(async () => {
    // The button works without a selection, and then the narrower level applies: the opt-out
    // covers the user's own number, not the whole account. The constant assertion keeps 'No' a
    // literal, as PaperlessChoice requires.
    const choice = { level: level ?? 'MobileNumber', consented: 'No' } as const;
    const failure = await changePaperlessChoice(choice, lineNumber);
    // Returning the failure ends the submission early, so a change that didn't go through is
    // neither tracked nor followed by leaving the screen.
    if (failure) return failure;
    const isHolder = level === 'Account';
    analytics.trackEvent(
      isHolder ? AuthorizedAccountHolderOptOutTappedEvent() : UnAuthorizedAccountHolderOptOutTappedEvent(),
    );
    // The user may have left while the change was being saved; popping without this check could
    // then remove a different screen.
    if (navigation.isFocused()) navigation.pop();
  });

  return (
    <PaperlessPage>
      <View style={styles.picture}>
        <PaperlessPicture />
      </View>
      <Title3 accessibilityRole="header">
        {localize('TITLE')(
          "You've opted in to receive your program communications for your account electronically.",
        )}
      </Title3>
      <Body>
        {localize('LABEL')(
          "To opt out of receiving all device protection coverage documents and account notices and communications via text message to your Wendrix mobile number on record, please confirm that you're the account holder. By opting out, you'll receive communications by mail to the address we have on record.",
        )}
      </Body>
      <AccountHolderChoice
        level={level}
        onChange={setLevel}
        notHolderText={localize('BUTTON')("No, I'm not the Authorized Account Holder.")}
      />
      <View>
        <ErrorText>{errorMessage}</ErrorText>
        <DarkButton
          testID="allow-button"
          title={localize('BUTTON')('Opt Out')}
          isLoading={isSaving}
          onPress={optOut}
        />
      </View>
      <LoadingOverlay visible={isSaving} />
    </PaperlessPage>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
