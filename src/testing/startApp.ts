import type { ApolloClient } from '@apollo/client';
import { cleanup } from '@testing-library/react-native';
import { startStore } from '@/app/store/store';
import type { Features } from '@/config/features/featureTypes';
import { type OperatingSystem, operatingSystem } from '@/platform/operatingSystem';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { type AppStore, storePromise } from '@/services/appStore';
import { setCarrierId } from '@/services/carrier';
import { clientPromise } from '@/services/client/client';
import { retryFailedQueries, startClient } from '@/services/client/startClient';
import { propogateNeededConsentInformationToNative } from '@/services/consent/consents';
import { navigationActions } from '@/services/navigation/navigationState';
import { createOktaConfig } from '@/services/okta';
import { restoreTenant } from './changeTenant';
import { changeFeatures } from './features';
import { servers, settled } from './settled';
import { consent, signIn, type User } from './signIn';
import { skipAnimations } from './skipAnimations';
import { testFile } from './testFile';

export interface Start extends User {
  system?: OperatingSystem;
  /** Laid over the feature set that the gateway sends. */
  features?: Partial<Features>;
}

let app: { store: AppStore; client: ApolloClient } | undefined;
let isStarted = false;
let events: jest.SpyInstance<unknown, [AnalyticsEvent]> | undefined;

/** Starts what the screens stand on. The store and the client are the same ones for all tests of a file. */
export async function startApp({ system, features, ...user }: Start = {}) {
  if (system && system !== operatingSystem) phone.reset(system);
  // The gateway refuses a registration under the other system's name, which was read while the module loaded.
  const name = operatingSystem === 'ios' ? 'legacyIosAttributes' : 'legacyAndroidAttributes';
  jest.replaceProperty(require('@/services/registration/legacyDevice'), 'LEGACY_ATTRIBUTE_KEY_NAME', name);
  if (features) changeFeatures(features);
  if (!isStarted) {
    isStarted = true;
    // A new phone has no listeners.
    if (app) retryFailedQueries(app.client);
    await propogateNeededConsentInformationToNative();
    await Promise.all([startStore(), startClient(), createOktaConfig()]);
  }
  app ??= { store: await storePromise, client: await clientPromise };
  if (user.carrier) await setCarrierId(user.carrier);
  if (user.consented) await consent();
  if (user.registered || user.phoneNumber || user.account) {
    await signIn(user);
    await settled();
    servers.requests.splice(0);
    events?.mockClear();
  }
  return app;
}

export function state() {
  if (!app) throw new Error('The app has not been started.');
  return app.store.getState();
}

/** The analytics events since the user was signed in: all, or those of one name. */
export const tracked = (name?: string): AnalyticsEvent[] =>
  (events?.mock.calls ?? []).map(([event]) => event).filter((event) => !name || event.name === name);

export const trackedNames = (): string[] => tracked().map(({ name }) => name);

/** What each event of that name told. */
export const trackedExtras = (name: string) => tracked(name).map(({ extras }) => extras);

beforeEach(() => {
  phone.reset(testFile.system);
  servers.reset();
  changeFeatures(undefined);
  skipAnimations();
  events = jest.spyOn(analytics, 'trackEvent');
});

testFile.tidyUp = async () => {
  await cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
  restoreTenant();
  if (!app || !isStarted) return;
  isStarted = false;
  // What is cut short here isn't the test's fault.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  servers.mend();
  await servers.idle();
  app.store.dispatch({ type: 'REGISTRATION/UNREGISTER' });
  await servers.idle();
  app.store.dispatch(navigationActions.initial({}));
  await app.client.clearStore();
  jest.restoreAllMocks();
};
