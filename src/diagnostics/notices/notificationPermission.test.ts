import { phone } from '@/platform/phone/phone';
import { requestPermission } from './notificationPermission';

test('Android asks once, whatever the user says', async () => {
  phone.reset('android');
  phone.prepareAnswer('notifications', 'refuse');
  await requestPermission();
  expect(phone.permission('notifications')).toBe('denied');

  phone.prepareAnswer('notifications', 'grant');
  await requestPermission();
  expect(phone.permission('notifications')).toBe('denied');
});
