/*
 * Asks whether documents should come electronically and branches on the answer and on where the
 * user came from. Accepting leads to ElectronicConsentOptInScreen and saves nothing yet. Declining
 * during registration stores a 'No' and continues to ConsentScreen, while from the settings it
 * just goes back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ErrorText } from '@/ui/forms/RegistrationFormStyles';
import { Body, Title2 } from '@/ui/text/typography';
import { failureText } from '../consent/failureText';
import { MiskelEconsentPersistance } from '../miskelEconsentPersistance';
import { PaperlessPage } from './PaperlessPage';
import { PaperlessPicture } from './PaperlessPicture';
import { NoPaperlessTappedEvent, YesPaperlessTappedEvent } from './paperlessEvents';

/** Offers the documents of the coverage on the phone. */
export function ElectronicConsentScreen({
  route: { params },
}: Pick<ScreenProps<'ElectronicConsentScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const [errorMessage, setErrorMessage] = useState<string>();

  const accept = () => {
    // The next screen reads undefined as coming from the settings; during registration it gets the
    // full parameters to pass on to ConsentScreen.
    const consentParams = params.isFromSettings ? undefined : params;
    navigation.navigate('ElectronicConsentOptInScreen', { consentParams });
    analytics.trackEvent(YesPaperlessTappedEvent());
  };

  const decline = async () => {
    // From the settings a refusal changes nothing that is stored, so there is nothing to wait for.
    if (params.isFromSettings) navigation.pop();
    else {
      try {
        // The question of whose account it is hasn't been asked at this point, so the refusal is
        // stored for the user's own number only.
        await MiskelEconsentPersistance.setMiseklEconsent({ level: 'MobileNumber', consented: 'No' });
      } catch (error) {
        setErrorMessage(failureText(error));
        // Leaves before the navigation and the event, so a refusal that couldn't be stored isn't
        // tracked, and the user can tap again.
        return;
      }
      // Clears the message of an earlier failed try, which would otherwise still be there on
      // coming back to this screen.
      setErrorMessage(undefined);
      navigation.navigate('ConsentScreen', { ...params, parentRouteName: 'ElectronicConsentScreen' });
    }
    // Reached from both branches, after the pop or after a successful save.
    analytics.trackEvent(NoPaperlessTappedEvent());
  };

  return (
    <PaperlessPage>
      <View style={styles.top}>
        <PaperlessPicture />
        <Title2 accessibilityRole="header">{localize('TITLE')('Go Paperless')}</Title2>
        <Body style={styles.text}>
          {localize('LABEL')(
            'Get set up to receive your coverage documents and program communications, including claims, electronically.',
          )}
        </Body>
      </View>
      <View>
        <ErrorText>{errorMessage}</ErrorText>
        <DarkButton
          testID="allow-button"
          title={localize('BUTTON')("Yes, let's continue")}
          onPress={accept}
        />
        <DarkButton
          secondary
          testID="not-now-button"
          title={localize('BUTTON')('No, thank you')}
          onPress={decline}
        />
      </View>
    </PaperlessPage>
  );
}

const styles = StyleSheet.create({
  top: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', rowGap: 16 },
  text: { textAlign: 'center' },
});
