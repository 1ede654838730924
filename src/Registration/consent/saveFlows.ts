import type { ApolloClient } from '@apollo/client';
import type { Dispatch } from '@reduxjs/toolkit';
import { LegalType } from '@/config/consentTypes';
import type { ConsentScreenParams } from '@/config/routes/onboarding';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { gatewayError } from '@/services/account/authErrors';
import { storePromise } from '@/services/appStore';
import { getAccessToken } from '@/services/client/realmTokens';
import { getRefreshedCredentials } from '@/services/client/refreshCredentials';
import type { persistence } from '@/services/consent/consentPersistence';
import { showNextScreen } from '@/services/navigation/showNextScreen';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { registerUpgradeAppInstall } from '@/services/registration/upgrade';
import { type ConsentChoice, isLegalItemWithTypeSelected } from './consentSelection';
import { GDPR_RECONSENT_MUTATION } from './reconsent.graphql';
import { saveConsent } from './saveConsent';

interface SaveFlow {
  legalItemsSelection: readonly ConsentChoice[];
  dispatch: Dispatch;
}

/** A new user goes on to the registration. */
export async function saveConsentFlowNew({
  legalItemsSelection,
  dispatch,
  navigation,
  route,
}: SaveFlow & {
  navigation: Pick<AppNavigation, 'navigate'>;
  route: { params: ConsentScreenParams };
}): Promise<void> {
  await saveConsent(legalItemsSelection, false, dispatch);
  const { followUpScreen = 'PhoneNumberRegistration', method, lineNumber } = route.params;
  const params = { method, phoneNumber: lineNumber, onSuccessAction: 'postOnboarding' } as const;
  navigation.navigate(followUpScreen, params);
}

/** A phone that the earlier app had registered is taken over; if it can't be, its user starts like a new one. */
export async function saveConsentFlowUpgrade({
  legalItemsSelection,
  dispatch,
  navigation,
}: SaveFlow & { navigation: Pick<AppNavigation, 'reset'> }): Promise<void> {
  await saveConsent(legalItemsSelection, false, dispatch);
  const isTakenOver = await registerUpgradeAppInstall().catch((error) => {
    // A refusal may never end, and there is no way around this screen. Without a connection another try is worth it.
    if (gatewayError(error)) return false;
    throw error;
  });
  if (isTakenOver) {
    await showNextScreen();
  } else {
    const { carrierSelection } = whiteLabelConfiguration;
    navigation.reset({
      index: 0,
      routes: [{ name: carrierSelection ? 'CarrierSelectionScreen' : 'WelcomeScreen' }],
    });
  }
}

/** A registered user accepts new versions; the gateway hears of it before the phone counts it as done. */
export async function saveConsentFlowInPlace({
  legalItemsSelection,
  dispatch,
  client,
  consentPersistence,
}: SaveFlow & { client: ApolloClient; consentPersistence: typeof persistence }): Promise<void> {
  const timestamp = new Date().toISOString();
  await getRefreshedCredentials({ realm: 'appInstall' });
  const { registration } = (await storePromise).getState();
  if (!registration.registered) {
    // The gateway no longer knows this phone; its user starts like a new one.
    await showNextScreen();
    return;
  }
  const accessToken = await getAccessToken(registration, 'appInstall');
  if (!accessToken) throw new Error('Unable to obtain the access token for appInstall realm');

  const stored = await consentPersistence.getConsent();
  const timeOf = (type: LegalType) => {
    const earlier = stored?.find(({ item }) => item.type === type);
    if (earlier) return { timestamp: earlier.timestamp };
    return isLegalItemWithTypeSelected(type, legalItemsSelection) ? { timestamp } : null;
  };

  const { data } = await client.mutate({
    mutation: GDPR_RECONSENT_MUTATION,
    variables: {
      input: { accessToken, terms: timeOf(LegalType.Terms), privacy: timeOf(LegalType.Privacy) },
    },
    context: { realm: 'none' },
    fetchPolicy: 'no-cache',
  });
  if (!data?.consent?.success) {
    throw new Error(
      'GQL consent mutation for terms and privacy consent timestamps has a response of no success',
    );
  }
  await saveConsent(legalItemsSelection, true, dispatch, timestamp);
  await showNextScreen();
}
