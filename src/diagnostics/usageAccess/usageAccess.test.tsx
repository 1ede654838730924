// @system android
import { phone } from '@/platform/phone/phone';
import { currentRoute, goTo, openApp, press, settled, tracked } from '@/testing/app';

const results = () => tracked('Permission requested').map(({ extras }) => extras?.Result);

async function comeBack(): Promise<void> {
  await settled(() => void phone.leaveApp());
  await settled(phone.returnToApp);
}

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
  await comeBack();
  await comeBack();
  expect(results()).toEqual(['Denied']);

  await press('open-usage-access-button');
  phone.additionalPermissions.setUsageAccess(true);
  await comeBack();
  expect(results()).toEqual(['Denied', 'Granted']);
  await press('setup-complete-done-button');
  expect(currentRoute()).toEqual(start);
});

test('who has the access goes on at once, and back leads past the set-up', async () => {
  phone.additionalPermissions.setUsageAccess(true);
  await press('open-usage-access-button');
  expect(currentRoute()).toMatchObject({ name: 'SetupCompleteScreen' });
  await comeBack();
  expect(results()).toEqual(['Granted']);
  await settled(phone.pressBack);
  expect(currentRoute()).toEqual(start);
});
