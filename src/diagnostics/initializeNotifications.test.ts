import { RNConsent } from '@/platform/consentStore';
import { links } from '@/platform/links';
import { phone } from '@/platform/phone/phone';
import { type AppStore, provideStore } from '@/services/appStore';
import { initializeNotifications } from './initializeNotifications';

const backup = { data: { sender: 'fcm', group: 'backup', type: 'home' } };
const lock = { data: { type: 'LockCommand', extras: '{"password":"1234","message":"Lost"}' } };
const opened: string[] = [];
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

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
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(opened).toHaveLength(1);
});
