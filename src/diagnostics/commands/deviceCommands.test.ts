import { phone } from '@/platform/phone/phone';
import { FirebaseBackgroundMessageTask } from '../notices/backgroundMessageTask';
import { isDeviceCommand } from './deviceCommands';

beforeEach(() => phone.reset('android'));

test.each([
  [{ data: { type: 'CheckinCommand' } }, true],
  [{ data: { type: 'backup' } }, false],
  [{ data: {} }, false],
  [{}, false],
])('%j is a command: %s', (message, expected) => expect(isDeviceCommand(message)).toBe(expected));

test('the background task locks the phone, and the system hears when that fails', async () => {
  const lock = (extras?: string) => FirebaseBackgroundMessageTask({ data: { type: 'LockCommand', extras } });
  const details = '{"password":"1234","message":"Lost"}';
  await expect(lock(details)).rejects.toThrow('no device administrator');
  phone.change({ isDeviceAdmin: true });
  await expect(lock('{"password":"1234')).rejects.toThrow(/^\D+$/);
  await expect(lock()).rejects.toThrow('does not contain extras');
  await expect(lock('{"password":""}')).rejects.toThrow('does not contain extras');
  expect(phone.showing).toBeUndefined();

  expect(await lock(details)).toBe(true);
  phone.press('Unlock', 'wrong');
  await Promise.resolve();
  expect(phone.showing).toMatchObject({ message: 'Lost' });
  phone.press('Unlock', '1234');
  await Promise.resolve();
  expect(phone.showing).toBeUndefined();
});

test('a command that the app doesn’t know has no effect', async () => {
  expect(await FirebaseBackgroundMessageTask({ data: { type: 'OtherCommand' } })).toBe(false);
});
