/*
 * Tests the analytics switch from the press down to the events that the services receive. Each
 * test prepares the gateway's answer, opens the row with a given decision, changes it and then
 * sends an event under a fresh name to see who hears it. The cases cover withdrawing and giving
 * again, a refusal, a lost connection, a disk error and a restart.
 */
import { RNIntercom } from '@/platform/chat';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import {
  IntercomAnalyticsTracker,
  intercomAnalyticsTracker,
} from '@/services/analytics/intercomAnalyticsTracker';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import { persistence } from '@/services/consent/consentPersistence';
import { propogateNeededConsentInformationToNative } from '@/services/consent/consents';
import { allLegalItems } from '@/services/consent/legalDocuments';
import { changeTenant, draw, fireEvent, screen, servers, settled, startApp } from '@/testing/app';
import { UserAnalyticsSettingsListItem } from './UserAnalyticsSettingsListItem';

const toggle = () => screen.getByRole('switch', { name: 'User Analytics' });

const gatewayAnswers = (success: boolean) =>
  servers.answer('toggleUserAnalytics', {
    data: { toggleUserAnalytics: { __typename: 'ToggleUserAnalyticsPayload', success } },
  });

/**
 * Brings the stored consent and the trackers to the same starting point, since the row reads the
 * one and the events depend on the other.
 */
async function open(isOn: boolean): Promise<void> {
  await startApp({ registered: true });
  await propogateNeededConsentInformationToNative();
  const timestamp = '2026-01-01T00:00:00.000Z';
  await persistence.setConsent(
    allLegalItems().map((item) => ({
      item,
      isOn: isOn || item.type !== 'user_analytics_notice',
      timestamp,
    })),
  );
  await (isOn ? analytics.optInTracking() : analytics.optOutTracking());
  await RNIntercom.registerUnidentifiedUser();
  await draw(<UserAnalyticsSettingsListItem />);
}

async function change(isOn: boolean): Promise<void> {
  await fireEvent(toggle(), 'valueChange', isOn);
  await settled();
}

/** Which services hear of an event. */
async function whoHears(name: string): Promise<string[]> {
  // The chat tracker isn't among the standing ones set before each test, so the event has to name
  // it as an extra.
  analytics.trackEvent({ name, extraTrackers: [intercomAnalyticsTracker] });
  await settled();
  const { received } = phone;
  // Keeps the order of this list, which the expected arrays rely on. What was received earlier is
  // still there, hence a new event name for each check.
  return (['analytics', 'chat'] as const).filter((service) =>
    received[service].some((event) => event.name === name),
  );
}

beforeEach(() => {
  analytics.setTrackers([mixpanelAnalyticsTracker]);
  changeTenant({ gdprConfiguration: { enabled: true } });
});

test('withdrawing the consent stops the events at once, giving it again lets them go on', async () => {
  gatewayAnswers(true);
  await open(true);
  expect(await whoHears('Before')).toEqual(['analytics', 'chat']);
  await change(false);
  expect(toggle().props.value).toBe(false);
  expect(await whoHears('Withdrawn')).toEqual([]);
  await change(true);
  expect(await whoHears('Given again')).toEqual(['analytics', 'chat']);
});

test.each([
  ['the gateway refuses it', () => gatewayAnswers(false)],
  ['the connection is lost', () => servers.cutOff.add('toggleUserAnalytics')],
])('nothing changes when %s', async (_, fail) => {
  fail();
  // Both directions count: a failed withdrawal must leave the events running, and a failed consent
  // must not start them.
  for (const isOn of [true, false]) {
    await open(isOn);
    await change(!isOn);
    expect(toggle().props.value).toBe(isOn);
    expect(await whoHears(`Still ${isOn}`)).toEqual(isOn ? ['analytics', 'chat'] : []);
    await screen.unmount();
  }
});

test('a withdrawal that the phone can’t write down still stops the events', async () => {
  gatewayAnswers(true);
  await open(true);
  // Fails the native write after the row is open, so the gateway has accepted the withdrawal by
  // the time that storing it goes wrong.
  phone.fail('RNConsent.setUserAnalyticsConsent', new Error('Disk error'));
  await change(false);
  expect(toggle().props.value).toBe(false);
  expect(await whoHears('Withdrawn')).toEqual([]);
});

test('a withdrawal outlasts a restart', async () => {
  gatewayAnswers(true);
  await open(true);
  await change(false);
  await screen.unmount();
  await draw(<UserAnalyticsSettingsListItem />);
  expect(toggle().props.value).toBe(false);
  // A new tracker has none of the memory of the shared one, so it can be silent only because of
  // what was stored.
  new IntercomAnalyticsTracker().trackEvent({ name: 'After the restart' });
  await settled();
  expect(phone.received.chat.map(({ name }) => name)).not.toContain('After the restart');
});
