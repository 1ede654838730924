/*
 * Runs the update check from the gateway's answer to the alert on a simulated phone. startApp
 * mounts the provider with a new Apollo client and store, while what the phone has stored carries
 * over, so calling it twice in a test plays a second start. Tests then press the alert's buttons,
 * move the clock and look at what is showing, opened or reported.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { of } from 'rxjs';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { sleep } from '@/services/helpers/sleep';
import { StorageAndTimestampFeatureAnnouncementWidgetPersistence } from '@/services/storage/widgetAnnouncement';
import { AppUpdateProvider } from './AppUpdateProvider';

// The check waits for the first screen, which these tests don't draw; resolving at once lets it go
// ahead.
jest.mock('@/services/navigation/firstScreenShown', () => ({ firstScreenShown: async () => undefined }));

const day = 24 * 60 * 60 * 1000;
const recommended = { id: '1', message: 'Newer and better.', upgradeType: 'recommended' };
const required = { id: '2', message: 'Too old.', upgradeType: 'restricted' };

const requests = jest.fn();

/**
 * Takes the answer that the gateway gives, where null stands for no update.
 */
async function startApp(minimumVersion: object | null) {
  // Answers in place of the network and records the input, so tests can check and count the
  // requests.
  const link = new ApolloLink(({ variables }) => {
    requests(variables.input);
    return of({
      data: { minimumVersion: minimumVersion && { __typename: 'MinimumVersion', ...minimumVersion } },
    });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  // The registration object is replaced only by 'register'. The hook compares it by reference, so
  // other actions don't trigger another check.
  const store = configureStore({
    reducer: (state = { registration: { registered: false } }, action) =>
      action.type === 'register' ? { registration: { registered: true } } : state,
  });
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <AppUpdateProvider />
      </ApolloProvider>
    </Provider>,
  );
  await settled();
  // Lets a test register the install after the start; act flushes the effects this sets off.
  return { register: () => act(async () => void store.dispatch({ type: 'register' })) };
}

/**
 * Gives the chain of promises behind a check or a button time to finish within act.
 */
const settled = () => act(() => sleep(10));

beforeEach(() => {
  phone.reset();
  requests.mockClear();
  // Set for the whole file so that the opened address doesn't depend on the tenant or the
  // platform.
  jest.replaceProperty(whiteLabelConfiguration, 'storePath', 'https://store.example/app');
});

// Also puts back Date.now and storePath, which would otherwise leak into the next test.
afterEach(() => jest.restoreAllMocks());

test('a required update leads to the store, and nowhere else', async () => {
  const events = jest.spyOn(analytics, 'trackEvent');
  await startApp(required);
  expect(requests).toHaveBeenCalledWith({
    appVersion: '6.0.0',
    osVersion: phone.facts.systemVersion,
    platform: 'ios',
  });
  expect(phone.showing).toMatchObject({ title: 'Update required', message: 'Too old.', isCancelable: false });
  phone.press('Go to App Store');
  await settled();
  expect(phone.received.opened).toEqual(['https://store.example/app']);
  // The alert is up again although the store was opened, which makes the update unavoidable.
  expect(phone.showing).toMatchObject({ title: 'Update required' });
  expect(events).toHaveBeenCalledWith({
    name: 'App update shown',
    extras: { Type: 'Forced', Result: 'Redirect to store' },
  });
});

test('a dismissed recommendation stays away for 14 days', async () => {
  await startApp(recommended);
  phone.press('Dismiss');
  await settled();
  expect(phone.showing).toBeUndefined();

  const now = Date.now();
  // 13 days after the dismissal the quiet time still holds.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 13 * day);
  await startApp(recommended);
  expect(phone.showing).toBeUndefined();
  // One millisecond past 14 days, because the age has to exceed the limit.
  clock.mockReturnValue(now + 14 * day + 1);
  await startApp(recommended);
  expect(phone.showing).toMatchObject({ title: 'App Update Available' });
});

test('a recommendation that led to the store is back at the next start', async () => {
  await startApp(recommended);
  phone.press('Update');
  await settled();
  expect(phone.received.opened).toEqual(['https://store.example/app']);
  // Update stores no dismissal, so the second start isn't held back.
  await startApp(recommended);
  expect(phone.showing).toMatchObject({ title: 'App Update Available' });
});

test('asks again once the install is registered, without a second alert over the first', async () => {
  const { register } = await startApp(recommended);
  await register();
  await settled();
  // One request comes from mounting and one from registering; the install was unregistered at
  // first, so the second effect hadn't asked yet.
  expect(requests).toHaveBeenCalledTimes(2);
  phone.press('Dismiss');
  // One press has to clear the screen: a second alert from the repeated answer would still be
  // showing.
  expect(phone.showing).toBeUndefined();
});

// An answer without a message can't be shown and counts as none, even when restricted. An unknown
// type is treated as a recommendation, so it can't lock the user out.
test.each([
  ['no update', null, undefined],
  ['an update without a message', { ...required, message: '' }, undefined],
  ['an unknown kind of update', { ...required, upgradeType: 'nice-to-have' }, 'App Update Available'],
])('the answer "%s"', async (_, answer, title) => {
  await startApp(answer);
  // With an undefined title this expects undefined, meaning no alert at all.
  expect(phone.showing).toEqual(title && expect.objectContaining({ title }));
});

test('the backup widget counts as available since the first start', async () => {
  const announcement = StorageAndTimestampFeatureAnnouncementWidgetPersistence();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000);
  await startApp(null);
  clock.mockReturnValue(2000);
  await startApp(null);
  // The second start, at 2000, must leave the stored 1000 alone.
  expect(await announcement.getWidgetAddedTimestamp()).toBe(1000);
});
