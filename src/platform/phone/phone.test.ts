/*
 * Runs the app's platform modules against the simulated phone and checks that they behave as on a
 * device. Tests act as the app through those modules and as the user or the outside world through
 * `phone`, then look at listeners, answers and `phone.received`. All of them share one phone, so
 * each begins with a reset; listeners must be added after it, since it drops them.
 */
import { appState } from '../appState';
import { RNConsent } from '../consentStore';
import { deviceInfo } from '../deviceInfo';
import { hardwareBack } from '../hardwareBack';
import { keyValueStore } from '../keyValueStore';
import { links } from '../links';
import { RNKeyValueStorage } from '../nativePreferences';
import { network } from '../network';
import { isAndroid, selectByPlatform } from '../operatingSystem';
import { PERMISSIONS, permissions } from '../permissions';
import { Mixpanel } from '../productAnalytics';
import { pushMessaging, pushRegistration } from '../pushMessaging';
import { RNSecureKeyValueStorage } from '../secureKeyValueStorage';
import { simCarrier } from '../simCarrier';
import { systemAlert } from '../systemAlert';
import { disk } from './disk';
import { phone } from './phone';

// Without an argument the phone is an iPhone, so a test that names no system runs as iOS.
beforeEach(() => phone.reset());

test('a reset phone is new, and of the system that the test asks for', async () => {
  phone.insertSim('ULMORA Mobile');
  await keyValueStore.setItem('key', 'text');
  await RNSecureKeyValueStorage.setString('key', 'secret', 'default');
  phone.reset('android');

  // The import is a live binding, so it shows the system chosen by the latest reset.
  expect([isAndroid, selectByPlatform({ android: 'a', ios: 'i' })]).toEqual([true, 'a']);
  expect(deviceInfo.getApiLevel()).toBeGreaterThan(30);
  expect(await simCarrier.getCarrierName()).not.toBe('ULMORA Mobile');
  expect(await keyValueStore.getAllKeys()).toEqual([]);
  expect(await RNSecureKeyValueStorage.getString('key', 'default')).toBeUndefined();
});

test.each(['{broken', 'null', '"text"'])('facts that read %s are those of a new phone', (text) => {
  // This goes past the remembered value. It works because the reset has dropped that value, so the
  // next look reads the disk.
  disk.write('phone.facts', text);
  expect(phone.facts.network).toBe('wifi');
  // Spreading the string "text" into the facts would give a property "0" with the value "t";
  // readRecord turns such a value away before that.
  expect(phone.facts).not.toHaveProperty('0');
});

test('each store keeps to itself', async () => {
  await keyValueStore.setItem('token', 'plain');
  await RNKeyValueStorage.setString('token', 'native');
  await RNSecureKeyValueStorage.setString('token', 'secret', 'default');
  // The same key in another area of the secure store is a different entry.
  expect(await RNSecureKeyValueStorage.getString('token', 'shared')).toBeUndefined();

  await keyValueStore.clear();
  expect(await keyValueStore.getItem('token')).toBeNull();
  expect(await RNKeyValueStorage.getString('token')).toBe('native');
  expect(await RNSecureKeyValueStorage.getString('token', 'default')).toBe('secret');
});

describe('permissions', () => {
  const camera = { android: PERMISSIONS.ANDROID.CAMERA, ios: PERMISSIONS.IOS.CAMERA };

  // After one refusal Android still lets the app ask again, so the first answer is "denied" and
  // the second "blocked". On an iPhone the first refusal is final.
  test.each([
    { system: 'android' as const, results: ['denied', 'blocked'] },
    { system: 'ios' as const, results: ['blocked', 'blocked'] },
  ])('$system asks again only as often as the real one', async ({ system, results }) => {
    phone.reset(system);
    phone.prepareAnswer(camera[system], 'refuse');
    expect([await permissions.request(camera[system]), await permissions.request(camera[system])]).toEqual(
      results,
    );

    // Once blocked, a request no longer reaches the user, so the prepared "grant" has no effect.
    // Only setting the permission directly changes it.
    phone.prepareAnswer(camera[system], 'grant');
    expect(await permissions.request(camera[system])).toBe('blocked');
    phone.setPermission(camera[system], 'granted');
    expect(await permissions.check(camera[system])).toBe('granted');
  });

  test('the other system’s permissions are unavailable', async () => {
    expect(await permissions.request(camera.android)).toBe('unavailable');
  });

  test('an iPhone hands out its device token once notices are allowed', async () => {
    const onRegister = jest.fn();
    pushRegistration.addListener('register', onRegister);
    // Gives a listener that is called a microtask late the chance to show up before the check.
    await Promise.resolve();
    expect(onRegister).not.toHaveBeenCalled();

    expect(await pushMessaging.requestPermission()).toBe(1);
    expect(onRegister).toHaveBeenCalledTimes(1);
  });
});

test('a push message goes to the running app, or waits as a notice that leads back', async () => {
  const [onMessage, inBackground, onOpened, onState] = [jest.fn(), jest.fn(), jest.fn(), jest.fn()];
  pushMessaging.onMessage(onMessage);
  pushMessaging.setBackgroundMessageHandler(inBackground);
  pushMessaging.onNotificationOpenedApp(onOpened);
  appState.addListener(onState);
  const message = { data: { type: 'backup' }, notification: { title: 'Backup' } };

  await phone.push(message);
  expect([onMessage, inBackground].map((handler) => handler.mock.calls.length)).toEqual([1, 0]);

  // Not awaited, because its promise lasts until the user returns and the test would hang. The
  // change to "background" happens before its first wait, so the push below already finds the app
  // away.
  void phone.leaveApp();
  await phone.push(message);
  expect(inBackground).toHaveBeenCalledWith(message);
  phone.openNotice(message);
  // Opening the notice closes the home screen, but leaveApp goes on to "active" only in a
  // microtask, which has to run before the states are compared.
  await Promise.resolve();
  expect(onOpened).toHaveBeenCalledWith(message);
  expect(onState.mock.calls.flat()).toEqual(['background', 'active']);
});

test('an alert waits for its answer, and only Android lets the user pass it by', () => {
  const [quit, dismissed] = [jest.fn(), jest.fn()];
  const ask = () =>
    systemAlert.alert('Quit?', undefined, [{ text: 'Cancel' }, { text: 'Quit', onPress: quit }], {
      cancelable: true,
      onDismiss: dismissed,
    });
  ask();
  // An iPhone has no back button to close the dialog with, so it stays although it is cancelable.
  phone.pressBack();
  expect(phone.showing).toMatchObject({ kind: 'dialog', title: 'Quit?' });
  // The error for an unknown button lists the ones that the dialog has.
  expect(() => phone.press('Leave')).toThrow('Cancel, Quit');
  phone.press('Quit');
  expect(quit).toHaveBeenCalledTimes(1);

  phone.reset('android');
  ask();
  phone.pressBack();
  // One call in total also shows that pressing "Quit" on the iPhone before didn't count as a
  // dismissal.
  expect(dismissed).toHaveBeenCalledTimes(1);
  expect(phone.showing).toBeUndefined();
});

test('the newest listener has the back button first', () => {
  const asked: string[] = [];
  const listen = (name: string, keeps: boolean) =>
    hardwareBack.addListener(() => {
      asked.push(name);
      return keeps;
    });
  listen('screen', true);
  listen('sheet', false);
  const last = listen('menu', false);
  // With "menu" gone, "sheet" is asked first and passes the press on by returning false; "screen"
  // then keeps it, which makes pressBack true.
  last.remove();
  expect(phone.pressBack()).toBe(true);
  expect(asked).toEqual(['sheet', 'screen']);
});

test('the network tells its state at once, then only its changes', async () => {
  const seen: string[] = [];
  const end = network.addListener(({ type }) => seen.push(type));
  await Promise.resolve();
  // A change of another fact leaves the network type as it was, so it adds nothing to the list.
  // Going offline adds "none", and going online comes after the listener has ended.
  phone.change({ isTablet: true });
  phone.goOffline();
  end();
  phone.goOnline();
  expect(seen).toEqual(['wifi', 'none']);
});

test('links lead into the app or out of it, and a malformed one is refused', async () => {
  const onUrl = jest.fn();
  links.onUrl(onUrl);
  await links.openURL('quenby://home/extras/');
  await links.openURL('tel:+18005550100');
  expect(onUrl.mock.calls).toEqual([['quenby://home/extras/']]);
  // The app's own scheme reached only the listener; the telephone link was handed to the phone
  // instead.
  expect(phone.received.opened).toEqual(['tel:+18005550100']);
  await expect(links.canOpenURL('')).rejects.toThrow();
  await expect(links.openURL('javascript:alert(1)')).rejects.toThrow();
});

test('analytics gets nothing after an opt-out, and keeps the identity', async () => {
  const sdk = new Mixpanel();
  const distinctId = await sdk.getDistinctId();
  sdk.registerSuperProperties({ Tenant: 'Quenby' });
  await sdk.optOutTracking();
  // An event tracked while opted out is dropped, not kept for later: after the opt-in only "Start
  // claim" arrives, with the earlier distinct id and super properties.
  sdk.track('Lost');
  await sdk.optInTracking(undefined, {});
  sdk.track('Start claim', { Which: 'JKV' });
  expect(phone.received.analytics).toEqual([
    { name: 'Start claim', distinctId, properties: { Tenant: 'Quenby', Which: 'JKV' } },
  ]);
});

test('a prepared failure ends one call', async () => {
  // The failure is filed under the facility and its method, and the first call uses it up, so the
  // second gets the ordinary answer.
  phone.fail('RNConsent.consentsMissing', new Error('Broken'));
  await expect(RNConsent.consentsMissing('quenby_mobile')).rejects.toThrow('Broken');
  expect(await RNConsent.consentsMissing('quenby_mobile')).toBe(false);
});
