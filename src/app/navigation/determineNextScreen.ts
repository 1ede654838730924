import { isSundrelEnabled } from '@/config/buildSwitches';
import { ConsentFlow } from '@/config/consentTypes';
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { BackupWidget } from '@/platform/backupWidget';
import { isAndroid } from '@/platform/operatingSystem';
import { clearYorvaneCustomerInfoCache, getPendingSignUp } from '@/services/account/customerInfo';
import { storePromise } from '@/services/appStore';
import { getCarrier, setCarrierId } from '@/services/carrier';
import { consentApprovalsRequiredForGDPR } from '@/services/consent/consents';
import { getUserIdentification } from '@/services/consent/userIdentification';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import { navigationActions, navigationSlice } from '@/services/navigation/navigationState';
import type { RegistrationState } from '@/services/registration/registrationState';
import { registerUpgradeAppInstall, shouldUpgradeAppInstall } from '@/services/registration/upgrade';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { retrieveExpirationDate } from '@/TradeInAndDiagnostic/approvalExpiry';
import { detectCarrier, getDynamicLink, parseDynamicLink } from './dynamicLinks';

type Action = ReturnType<(typeof navigationActions)[keyof typeof navigationActions]>;

/** Decides at start, and after a sign-out, which navigator the user sees. */
export async function determineNextScreen(): Promise<void> {
  const action = await decide();
  if (typeof action === 'function') await action();
  else (await storePromise).dispatch(action);
}

/** Decides what follows a flow that has ended. Until then, that flow stays on the screen. */
export async function leaveFinishedFlow(): Promise<void> {
  const store = await storePromise;
  const action = await decide().catch(ignore);
  if (typeof action === 'function') return action();
  // A navigator that is there already takes no other first route: the initial screen opens it anew.
  const isOther =
    action && navigationSlice.reducer(undefined, action).navigator !== store.getState().navigation.navigator;
  store.dispatch(isOther ? action : navigationActions.initial({}));
}

async function decide(): Promise<Action | (() => Promise<void>)> {
  const store = await storePromise;
  const { registration } = store.getState();
  if (registration.registered) await withTimeLimit(migrateChosenServices()).catch(ignore);
  const action =
    (await resumeSignUp()) ??
    (await makeChoices(registration)) ??
    (await continueRegistered(registration)) ??
    (await takeOverEarlierApp()) ??
    (await startOnboarding());
  // The gateway may have ended the registration at one of these questions, which has led on already.
  const hasEnded = registration.registered && !store.getState().registration.registered;
  return hasEnded ? async () => undefined : action;
}

/** What the user has yet to choose. The questions to the gateway go out together, so that a silent one is waited for once. */
async function makeChoices(registration: RegistrationState): Promise<Action | undefined> {
  const [services, coverages] = await Promise.all([
    readOrNothing(chooseServices),
    readOrNothing(() => chooseCoverages(registration)),
  ]);
  return services ?? coverages;
}

/** Hardly any phone has such a record, and only those load the catalogue. */
async function migrateChosenServices(): Promise<void> {
  if ((await getValue(storageKeys.dynamicBundle)) === null) return;
  await (await import('@/DynamicBundle/dynamicBundling')).migrateDynamicBundleUserIfNecessary();
}

async function chooseCoverages({ registered }: RegistrationState): Promise<Action | undefined> {
  if (!isSundrelEnabled || !registered) return undefined;
  const { shouldLaunchOnboarding } = await import('@/Sundrel/SundrelUtils');
  return (await withTimeLimit(shouldLaunchOnboarding())) ? navigationActions.sundrel({}) : undefined;
}

async function resumeSignUp(): Promise<Action | undefined> {
  const customerInfo = await getPendingSignUp().catch(clearYorvaneCustomerInfoCache);
  if (!customerInfo) return undefined;
  return navigationActions.preRegistration({
    initialRoute: 'OnboardingContactInfoScreen',
    initialParams: { mode: customerInfo.lineNumber === null ? 'input' : 'confirm', customerInfo },
  });
}

/** Only the experiment group loads the catalogue. A gateway that doesn't answer keeps nobody before the app. */
async function chooseServices(): Promise<Action | undefined> {
  if (!(await withTimeLimit(getFeatures()))?.dynamicBundleFeature?.experiment) return undefined;
  const { shouldLaunchDynamicBundle } = await import('@/DynamicBundle/dynamicBundling');
  return (await shouldLaunchDynamicBundle()) ? navigationActions.dynamicBundle({}) : undefined;
}

async function openRepairDiagnostics(): Promise<void> {
  await (await import('@/TradeInAndDiagnostic/navigateDefaultSRDScreen')).navigateDefaultSRDScreen();
}

async function resumeTradeIn(): Promise<void> {
  const { navigateDefaultBrelvinScreen } = await import(
    '@/TradeInAndDiagnostic/navigateDefaultBrelvinScreen'
  );
  void navigateDefaultBrelvinScreen();
}

async function continueRegistered(
  registration: RegistrationState,
): Promise<Action | (() => Promise<void>) | undefined> {
  // Only the backup widget reads it; a phone without any space left must still start.
  const isRegistered = JSON.stringify(registration.registered);
  await storeValue(storageKeys.APP_LOGIN_COMPLETE, isRegistered).catch(ignore);
  if (isAndroid) BackupWidget.refreshStorageAndTimestampWidget().catch(ignore);
  if (!registration.registered) return undefined;
  const tenant = whiteLabelConfiguration;

  if (tenant.isServiceRepairAndDiagnostic) {
    return (await readOrNothing(getUserIdentification))
      ? openRepairDiagnostics
      : navigationActions.preRegistration({ initialRoute: 'OnboardingScreenVistrel' });
  }
  if (tenant.gdprConfiguration.enabled) {
    const legalItems = await consentApprovalsRequiredForGDPR();
    if (legalItems.length > 0) {
      return navigationActions.preRegistration({
        initialRoute: 'ConsentScreen',
        initialParams: { consentFlow: ConsentFlow.inplace, legalItems },
      });
    }
  }
  if (tenant.isTradeInAndUpgradeApp) {
    if (tenant.isMultiDeviceTradeinFlowEnabled) return resumeTradeIn;
    return (await handleYELTOExpiration()) ?? navigationActions.deviceCertification({});
  }
  const isComplete = tenant.requiredRegistrationLevel !== 'user' || registration.level !== 'appInstall';
  return isComplete ? navigationActions.tabs({}) : undefined;
}

/** An approved phone upgrade counts until its stored expiry. */
async function handleYELTOExpiration(): Promise<Action | undefined> {
  const expiry = await readOrNothing(retrieveExpirationDate);
  if (!expiry) return undefined;
  if (Date.now() > expiry.getTime())
    return navigationActions.deviceCertification({ initialRoute: 'ExpiryScreen' });
  return navigationActions.deviceCertification({
    initialRoute: 'CongratulationsScreen',
    initialParams: {
      CongratulationsScreen: { showCongratulationsSplash: false, animationEnabled: false },
    },
  });
}

async function takeOverEarlierApp(): Promise<Action | undefined> {
  if (!(await shouldUpgradeAppInstall())) return undefined;
  if (whiteLabelConfiguration.gdprConfiguration.enabled) {
    return navigationActions.preRegistration({
      initialRoute: 'ConsentScreen',
      initialParams: { consentFlow: ConsentFlow.upgrade },
    });
  }
  return (await registerUpgradeAppInstall()) ? navigationActions.tabs({}) : undefined;
}

async function startOnboarding(): Promise<Action> {
  const tenant = whiteLabelConfiguration;
  if (!tenant.carrierSelection) {
    if (tenant.isMultiDeviceTradeinFlowEnabled) {
      return navigationActions.preRegistration({ initialRoute: 'OnboardingHowToSteps1To3Screen' });
    }
    return navigationActions.preRegistration({
      initialRoute: tenant.isServiceRepairAndDiagnostic ? 'OnboardingScreenVistrel' : 'WelcomeScreen',
    });
  }
  const { carrierId, lineNumber } = await detectAndSetCarrierIdAndLineNumber();
  if (!carrierId) return navigationActions.preRegistration({ initialRoute: 'CarrierSelectionScreen' });
  return navigationActions.preRegistration({
    initialRoute: 'WelcomeScreen',
    initialParams: { carrier: await getCarrier(), lineNumber },
  });
}

/** Which partner the user belongs to: the link that brought them here says it, or else the SIM's network. */
async function detectAndSetCarrierIdAndLineNumber(): Promise<{
  carrierId: string;
  lineNumber?: string;
}> {
  const link = whiteLabelConfiguration.dynamicLinks ? await readOrNothing(readDynamicLink) : undefined;
  if (link) {
    await setCarrierId(link.appBranding);
    return { carrierId: link.appBranding, lineNumber: link.lineNumber };
  }
  const carrierId = await detectCarrier();
  if (carrierId) await setCarrierId(carrierId);
  return { carrierId: carrierId ?? '' };
}

async function readDynamicLink() {
  const link = await getDynamicLink();
  const values = link ? parseDynamicLink(link) : undefined;
  return values && Object.hasOwn(whiteLabelConfiguration.carriers, values.appBranding) ? values : undefined;
}

/** What can't be read counts as not there: a damaged record must not throw a registered user out. */
async function readOrNothing<Value>(read: () => Promise<Value>): Promise<Value | undefined> {
  try {
    return await read();
  } catch {
    return undefined;
  }
}

/** The start of onboarding, for a start that couldn't be decided. */
export async function goToFallbackScreen(): Promise<void> {
  const store = await storePromise;
  store.dispatch(
    navigationActions.preRegistration({
      initialRoute: whiteLabelConfiguration.carrierSelection ? 'CarrierSelectionScreen' : 'WelcomeScreen',
    }),
  );
}
