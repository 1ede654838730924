// @system android
import { phone } from '@/platform/phone/phone';
import { currentRoute, goTo, leaveAndReturn, openApp, press, settled, tracked } from '@/testing/app';

const results = () => tracked('Permission requested').map(({ extras }) => extras?.Result);

let start: ReturnType<typeof currentRoute>;

beforeEach(async () => {
  await openApp({ registered: true });
  await goTo('PostRegistrationScreen');
  start = currentRoute();
  await goTo('SetUpUsageAccessScreen');
});

test('the answer is what the user has chosen on coming back, once for each visit', async () => {
  await press('open-usage-access-button');
  expect(results()).toEqual([]);
  await leaveAndReturn();
  await leaveAndReturn();
  expect(results()).toEqual(['Denied']);

  await press('open-usage-access-button');
  phone.additionalPermissions.setUsageAccess(true);
  await leaveAndReturn();
  expect(results()).toEqual(['Denied', 'Granted']);
  await press('setup-complete-done-button');
  expect(currentRoute()).toEqual(start);
});

test('who has the access goes on at once, and back leads past the set-up', async () => {
  phone.additionalPermissions.setUsageAccess(true);
  await press('open-usage-access-button');
  expect(currentRoute()).toMatchObject({ name: 'SetupCompleteScreen' });
  await leaveAndReturn();
  expect(results()).toEqual(['Granted']);
  await settled(phone.pressBack);
  expect(currentRoute()).toEqual(start);
});
