import { RNConsent } from '@/platform/consentStore';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { links } from '@/platform/links';
import { phone } from '@/platform/phone/phone';
import { type AppStore, provideStore } from '@/services/appStore';
import { sleep } from '@/services/helpers/sleep';
import { initializeNotifications, runCommandInBackground } from './initializeNotifications';

const backup = { data: { sender: 'fcm', group: 'backup', type: 'home' } };
const lock = { data: { type: 'LockCommand', extras: '{"password":"1234","message":"Lost"}' } };
const opened: string[] = [];
const settled = () => sleep(20);

beforeEach(() => {
  phone.reset('android');
  phone.change({ isDeviceAdmin: true });
  opened.length = 0;
  links.onUrl((url) => opened.push(url));
});

test('a message acts at once while the app is in front, else when its notice is opened', async () => {
  initializeNotifications();
  initializeNotifications();
  await phone.push(backup);
  await settled();
  expect(opened).toHaveLength(1);

  void phone.leaveApp();
  await phone.push(backup);
  await phone.push(lock);
  await settled();
  expect(opened).toHaveLength(1);
  expect(phone.showing).toMatchObject({ title: 'This phone is locked', message: 'Lost' });

  phone.openNotice(backup);
  await settled();
  expect(opened).toHaveLength(2);
});

test('nothing happens while a consent is missing', async () => {
  await RNConsent.setConsentRequired(true);
  initializeNotifications();
  await phone.push(backup);
  await phone.push(lock);
  await runCommandInBackground(lock);
  phone.openNotice(backup);
  await settled();
  expect(opened).toEqual([]);
  expect(phone.showing).toBeUndefined();
});

test('the notice that started the app waits for the first screen', async () => {
  const navigation = { navigator: 'Initial' };
  provideStore({ getState: () => ({ navigation }) } as unknown as AppStore);
  phone.startedBy({ notice: backup });
  initializeNotifications();
  await settled();
  expect(opened).toEqual([]);

  navigation.navigator = 'PreRegistration';
  await sleep(100);
  expect(opened).toHaveLength(1);
});

test('the system’s background work lasts until the phone is locked', async () => {
  initializeNotifications();
  void phone.leaveApp();
  const locking = Promise.withResolvers<boolean>();
  jest.spyOn(QuenbyDiagnostics, 'performLock').mockReturnValueOnce(locking.promise);
  const hasEnded = jest.fn();
  const work = phone.push(lock).then(hasEnded);
  await settled();
  expect(hasEnded).not.toHaveBeenCalled();
  locking.resolve(true);
  await work;
});

test('a message that comes on several ways runs once, and again only after a failure', async () => {
  initializeNotifications();
  const performLock = jest.spyOn(QuenbyDiagnostics, 'performLock');
  const command = JSON.stringify(lock.data);
  const notice = { sender: 'fcm', group: 'commands', command, commandData: `{"command":${command}}` };
  const message = { data: { ...lock.data, ...notice, message_id: '71' } };
  phone.fail('QuenbyDiagnostics.performLock', new Error('Busy'));
  await expect(runCommandInBackground(message)).rejects.toThrow('Busy');
  performLock.mockClear();

  await phone.push(message);
  await runCommandInBackground(message);
  phone.openNotice(message);
  await settled();
  expect(performLock).toHaveBeenCalledTimes(1);
});
