/*
 * Runs the profile, the two trackers and the start of the chat against a simulated phone, whose
 * `received` lists show what would have been sent. State comes in through two variables: the store
 * reads `registration` and the features come from `mockFeatures`, so a test assigns them before it
 * calls the code. Both are set back before each test, and spies and replaced properties after it.
 */
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { RNIntercom } from '@/platform/chat';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { type AppStore, provideStore } from '../appStore';
import { persistence } from '../consent/consentPersistence';
import { propogateNeededConsentInformationToNative } from '../consent/consents';
import { allLegalItems } from '../consent/legalDocuments';
import { sleep } from '../helpers/sleep';
import type { RegistrationState } from '../registration/registrationState';
import { initializeIntercom } from './initializeIntercom';
import { IntercomAnalyticsTracker } from './intercomAnalyticsTracker';
import { MixpanelAnalyticsTracker } from './mixpanelAnalyticsTracker';
import { getProperties } from './profile';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with "mock". The value is read when `getFeatures` is called, so a test can still
 * change it.
 */
let mockFeatures: Features;
jest.mock('../features/features', () => ({ getFeatures: async () => mockFeatures }));

const unregistered: RegistrationState = { registered: false, consented: false };
const user: RegistrationState = {
  registered: true,
  level: 'user',
  appInstall: {
    id: 'install-1',
    lineNumber: '2025550143',
    friendlyModelName: null,
    appBrandingKey: 'brand',
    appBrandingName: 'Brand',
    featureSetId: '7',
    featureSetKey: 'all',
    featureSetName: 'Everything',
    fcmTokenUploaded: false,
    apnsTokenUploaded: false,
  },
  user: { userId: 'user-1', email: 'ann@example.com', verified: true, whitelisted: false },
};

let registration: RegistrationState;
// The store promise settles only once, so a second store would never reach code that waits for it.
// This one therefore looks up `registration` at every call.
provideStore({ getState: () => ({ registration, experiments: { groupIds: ['a'] } }) } as unknown as AppStore);

/**
 * `trackEvent` returns before the chat tracker has passed the event on, so tests wait here before
 * they look at what arrived.
 */
const settled = () => sleep();

/**
 * Decides on every legal item, since an undecided one would still be missing. With false, only the
 * analytics notice is off and all others stay on.
 */
async function decideOnConsents(isAnalyticsOn: boolean): Promise<void> {
  const decide = (item: ReturnType<typeof allLegalItems>[number]) => ({
    item,
    isOn: item.type !== 'user_analytics_notice' || isAnalyticsOn,
    timestamp: '2026-12-01T00:00:00.000Z',
  });
  await persistence.setConsent(allLegalItems().map(decide));
}

beforeEach(() => {
  phone.reset('android');
  mockFeatures = noFeatures;
  registration = unregistered;
});

afterEach(() => jest.restoreAllMocks());

describe('the profile', () => {
  it('tells little of an install that is not registered', async () => {
    // The whole record is compared, so an install or household key that slipped in here would fail
    // the test. No carrier has been chosen, so the branding key is that of 'default'.
    expect(await getProperties()).toEqual({
      properties: {
        'White labeled app key': whiteLabelConfiguration.whiteLabelKey,
        'White labeled app': whiteLabelConfiguration.whiteLabelName,
        'Experiment groups': ['a'],
        'Application branding key': whiteLabelConfiguration.carriers.default.appBrandingKey,
      },
    });
  });

  it('tells who the user is, and how the household, the backup and the bundle stand', async () => {
    registration = user;
    // 'yvk' is in the catalogue and is reported by its title; 'unheard-of' isn't, so
    // `serviceNameOf` hands back the key itself.
    mockFeatures = {
      ...noFeatures,
      dynamicBundleFeature: { experiment: true, selectedServices: ['yvk', 'unheard-of'] },
    };
    // Settings are stored as text: 'false' makes a 'Member', and 'true' enables the photo backup.
    // The setup is complete but no schedule is stored, so 'Auto backup' is expected as 'Disabled',
    // not left out.
    await keyValueStore.multiSet([
      [storageKeys.ACCOUNT_SHARING_CAN_INVITE_OTHERS_KEY, 'false'],
      [storageKeys.BACK_UP_SETUP_COMPLETE, 'true'],
      [storageKeys.BACKGROUND_PHOTO_BACKUP_KEY, 'true'],
    ]);
    const profile = await getProperties();
    expect(profile).toMatchObject({ email: 'ann@example.com', phone: '2025550143', userId: 'user-1' });
    expect(profile.properties).toMatchObject({
      'App install id': 'install-1',
      'Feature set': 'Everything',
      'Household role': 'Member',
      'Background photo backup': 'Enabled',
      'Auto backup': 'Disabled',
      'Dynamic bundling group': 'Experiment',
      'Dynamic bundling services': ['Personal Grenvik', 'unheard-of'],
    });
  });
});

describe('the product-analytics tracker', () => {
  it('sends nothing until the consents are given, and goes on under the same identity after a pause', async () => {
    // Once consents are required, an opt-in alone isn't enough: the first one below comes before
    // any decision is stored, so 'Still before consent' must not arrive. After the decisions the
    // same call lets events through.
    jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: true });
    await propogateNeededConsentInformationToNative();
    const tracker = new MixpanelAnalyticsTracker();
    await tracker.initializeIfNeeded();
    tracker.trackEvent({ name: 'Before consent' });
    await tracker.optInTracking();
    tracker.trackEvent({ name: 'Still before consent' });

    await decideOnConsents(true);
    await tracker.optInTracking();
    tracker.trackEvent({ name: 'With consent', extras: { Which: 'first' } });
    await tracker.optOutTracking();
    tracker.trackEvent({ name: 'Withdrawn' });
    await tracker.optInTrackingWithSameDistinctID();
    tracker.trackEvent({ name: 'Given again' });

    // Read from storage at the end and compared with both events, which proves that the pause
    // between them didn't change the identity.
    const distinctId = await keyValueStore.getItem(storageKeys.mixpanelDistinctId);
    expect(phone.received.analytics).toEqual([
      { name: 'With consent', distinctId, properties: { Which: 'first' } },
      { name: 'Given again', distinctId, properties: {} },
    ]);
  });

  it('starts a new identity at the opt-out of a tenant without consents', async () => {
    // Where no consents are required, an opt-out doesn't silence the tracker. The same event goes
    // out before and after it, so only the identity should tell the two entries apart.
    jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: false });
    const tracker = new MixpanelAnalyticsTracker();
    tracker.trackEvent({ name: 'Launched' });
    await tracker.optOutTracking();
    tracker.trackEvent({ name: 'Launched' });
    const [before, after] = phone.received.analytics;
    expect(after?.distinctId).not.toBe(before?.distinctId);
  });

  it('sends the profile with every event, and identifies a signed-in user', async () => {
    registration = user;
    const tracker = new MixpanelAnalyticsTracker();
    // Has to come before the event: it reads the profile afresh, and the user's id and the
    // properties that the event carries come from it.
    await tracker.updateProperties();
    tracker.trackEvent({ name: 'Claim filed' });
    expect(phone.received.analytics).toMatchObject([
      { distinctId: 'user-1', properties: { $email: 'ann@example.com', 'Feature set key': 'all' } },
    ]);
  });
});

describe('the chat tracker', () => {
  beforeEach(() => RNIntercom.registerUnidentifiedUser());

  it('sends plain values, in the order of the events', async () => {
    const tracker = new IntercomAnalyticsTracker();
    // One value of each kind: numbers and booleans pass unchanged, a list or a record becomes JSON
    // text, null becomes the text 'null', and `absent` must bring no value.
    const extras = { count: 2, isOn: false, list: ['a'], record: { b: 1 }, nothing: null, absent: undefined };
    tracker.trackEvent({ name: 'First', extras });
    // Sent without waiting for the first, so that the order of arrival is really put to the test.
    tracker.trackEvent({ name: 'Second' });
    await settled();
    expect(phone.received.chat).toEqual([
      {
        name: 'First',
        metadata: { count: 2, isOn: false, list: '["a"]', record: '{"b":1}', nothing: 'null' },
      },
      { name: 'Second', metadata: {} },
    ]);
  });

  it('stops at once when the user withdraws the consent to analytics', async () => {
    jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: true });
    await propogateNeededConsentInformationToNative();
    await decideOnConsents(true);
    const tracker = new IntercomAnalyticsTracker();
    tracker.trackEvent({ name: 'Allowed' });
    // Lets the first event finish while the consent still stands; otherwise the withdrawal below
    // could overtake it.
    await settled();
    // Nobody calls `optOutTracking` here, so the same tracker has to notice the new decision by
    // itself.
    await decideOnConsents(false);
    tracker.trackEvent({ name: 'Withdrawn' });
    await settled();
    expect(phone.received.chat.map(({ name }) => name)).toEqual(['Allowed']);
  });

  it('stays off after a consent that could not be read', async () => {
    // An unreadable consent counts as none. The second event is sent only after the first has been
    // dealt with, to show that the tracker doesn't come back on by itself.
    phone.fail('RNConsent.consentsMissing', new Error('Broken'));
    const tracker = new IntercomAnalyticsTracker();
    tracker.trackEvent({ name: 'First' });
    await settled();
    tracker.trackEvent({ name: 'Second' });
    await settled();
    expect(phone.received.chat).toEqual([]);
  });
});

describe('the chat', () => {
  // All the spies write into this one list, so it shows the order of calls across methods. It is
  // emptied in place because the spies hold on to the same array.
  const calls: string[] = [];
  beforeEach(() => {
    calls.length = 0;
    mockFeatures = { ...noFeatures, intercomFeature: { apiKey: 'key', appId: 'app' } };
    // The arguments are joined into a single entry, here 'key,app', so a start takes up one place
    // in the list.
    jest.spyOn(RNIntercom, 'initialize').mockImplementation(async (...keys) => void calls.push(keys.join()));
    jest
      .spyOn(RNIntercom, 'registerIdentifiedUser')
      .mockImplementation(async ({ userId }) => void calls.push(userId));
    jest
      .spyOn(RNIntercom, 'registerUnidentifiedUser')
      .mockImplementation(async () => void calls.push('anonymous'));
    jest.spyOn(RNIntercom, 'logout').mockImplementation(async () => void calls.push('logout'));
  });

  // Each row gives a title, how the chat is started, the email left by an earlier app, and who
  // must be registered after the initialization. The gateway's identifier goes before the user's
  // id, and at an install the earlier email goes before anonymity.
  test.each<[string, Parameters<typeof initializeIntercom>[0], string | undefined, string[]]>([
    ['a new install is anonymous', { step: 'appInstall' }, undefined, ['anonymous']],
    [
      'a new install keeps its earlier identity',
      { step: 'appInstall' },
      'old@example.com',
      ['old@example.com'],
    ],
    ['the id "0" is no identity', { step: 'appInstall' }, '0', ['anonymous']],
    ['a user is known by the id', { step: 'user', userId: 'user-1' }, '0', ['user-1']],
    [
      'a user keeps the identifier that the gateway knows',
      { step: 'user', userId: 'user-1', legacyIntercomIdentifier: 'chat-9' },
      'old@example.com',
      ['chat-9'],
    ],
    ['a start registers nobody', { step: 'startup' }, 'old@example.com', []],
  ])('%s', async (_, start, legacyEmail, registered) => {
    // The text '0' is truthy, so it is left behind too; only undefined gives a phone without an
    // earlier identity.
    if (legacyEmail) phone.leaveBehind({ legacyEmail });
    await initializeIntercom(start);
    expect(calls).toEqual(['key,app', ...registered]);
  });

  it('gives a user who was "0" a profile of their own, once', async () => {
    phone.leaveBehind({ legacyDeviceId: '0' });
    await initializeIntercom({ step: 'startup' });
    await initializeIntercom({ step: 'startup' });
    // The first start logs the shared "0" out and registers an anonymous user. The second only
    // initializes, so the change must have been remembered between them.
    expect(calls).toEqual(['key,app', 'logout', 'anonymous', 'key,app']);
  });

  it('does not start without its feature', async () => {
    // Takes back the feature that `beforeEach` has set. Not even `initialize` may be called then.
    mockFeatures = noFeatures;
    await initializeIntercom({ step: 'appInstall' });
    expect(calls).toEqual([]);
  });
});
