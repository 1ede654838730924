// @system android
import { PERMISSIONS, permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone/phone';
import { checkPermission, requestPermission } from './platformPermissions';

const { WRITE_CONTACTS, READ_CONTACTS, READ_MEDIA_VISUAL_USER_SELECTED } = PERMISSIONS.ANDROID;

// WRITE_CONTACTS decides: in the second row a granted READ_CONTACTS can't make up for its refusal,
// and in the last row its missing answer leaves the state undetermined.
test.each([
  [{ [WRITE_CONTACTS]: 'granted', [READ_CONTACTS]: 'denied' }, 'Granted'],
  [{ [WRITE_CONTACTS]: 'denied', [READ_CONTACTS]: 'granted' }, 'Denied'],
  [{ [WRITE_CONTACTS]: 'blocked' }, 'NeverAsk'],
  [{ [READ_CONTACTS]: 'granted' }, 'NotDetermined'],
] as const)('a request is judged by the first permission of its type: %j is %s', async (results, state) => {
  jest.spyOn(permissions, 'requestMultiple').mockResolvedValue(results);
  expect(await requestPermission('Android_Contact')).toBe(state);
});

test('a request that fails counts as a refusal', async () => {
  // validateBackupPermissions awaits requestPermission without a catch, so a failure has to arrive
  // as a state.
  jest.spyOn(permissions, 'requestMultiple').mockRejectedValue(new Error('No activity'));
  expect(await requestPermission('Android_Contact')).toBe('Denied');
});

test('the photos that a user has picked are no access to the photos', async () => {
  // This permission covers just the photos picked by hand; if it passed as Granted, a backup would
  // start with the rest out of reach.
  phone.setPermission(READ_MEDIA_VISUAL_USER_SELECTED, 'granted');
  expect(await checkPermission('Android_Storage')).toBe('Denied');
});
