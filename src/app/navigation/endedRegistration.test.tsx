/*
 * Checks what remains after the gateway has ended a registration: the user lands at the start of
 * onboarding, an unfinished sign-up isn't resumed, and late writes for the old registration have
 * no effect. Each test opens a registered app, ends the registration through endRegistration, then
 * reads the route, the store or the storage.
 */
import { storageKeys } from '@/config/storageKeys';
import { cacheYorvaneCustomerInfo } from '@/services/account/customerInfo';
import { unregisterSentUnder } from '@/services/client/unregister';
import { navigationActions } from '@/services/navigation/navigationState';
import { teardownSettled } from '@/services/registration/ending';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { deviceListActions } from '@/services/store/deviceList';
import { changeTenant, currentRoute, openApp, settled, state } from '@/testing/app';

/** The gateway refuses a request of the registration. */
const endRegistration = () => settled(() => unregisterSentUnder('appInstall', undefined));

test.each([
  [{ carrierSelection: true }, 'CarrierSelectionScreen'],
  [{ carrierSelection: false }, 'WelcomeScreen'],
])('the gateway ends a registration, and %j starts with its first run', async (tenant, firstScreen) => {
  await openApp({ registered: true });
  changeTenant(tenant);
  await endRegistration();
  expect(currentRoute().name).toBe(firstScreen);
});

test('nor is the sign-up of the last user gone on with', async () => {
  await openApp({ registered: true });
  changeTenant({ carrierSelection: false });
  // `exp` counts seconds, hence the division by 1000. It lies ten minutes ahead, so the record
  // can't be passed over merely as expired.
  const token = `e30.${btoa(JSON.stringify({ exp: Date.now() / 1000 + 600 }))}.x`;
  await cacheYorvaneCustomerInfo({ token, lineNumber: null, address: {} } as never);
  await endRegistration();
  // Had the record survived, resumeSignUp would have led to OnboardingContactInfoScreen.
  expect(currentRoute().name).toBe('WelcomeScreen');
});

test('what comes after the end of a registration reaches nobody', async () => {
  const { store } = await openApp({ registered: true });
  await endRegistration();
  // The late writes must come after the teardown; otherwise its clearing could remove them, and
  // the nulls below would prove nothing.
  await teardownSettled();

  store.dispatch(navigationActions.tradeInOffer({}));
  store.dispatch(deviceListActions.addNewDevice('lamp'));
  await storeValue(storageKeys.OFFER_NUMBER, '777');
  await storeValue('trending-linked-video', '[]');
  // The exception: this value can stem from the first run that follows, so it must be kept.
  await storeValue(storageKeys.unsentPaperlessDate, 'said in the first run');
  expect(state()).toMatchObject({
    navigation: { navigator: 'PreRegistration' },
    deviceList: { newDevices: {} },
  });
  expect(await getValue(storageKeys.OFFER_NUMBER)).toBeNull();
  expect(await getValue('trending-linked-video')).toBeNull();
  expect(await getValue(storageKeys.unsentPaperlessDate)).not.toBeNull();
});
