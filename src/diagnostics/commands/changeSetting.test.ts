// @system android
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { phone } from '@/platform/phone/phone';
import { answer, openApp, settled, tracked, trackedExtras } from '@/testing/app';
import { initializeNotifications, runCommandInBackground } from '../initializeNotifications';

const change = (extras?: object) => ({
  data: { type: 'ChangeSettingCommand', ...(extras && { extras: JSON.stringify(extras) }) },
});
const wifi = (raw_value: unknown) => ({ key: 'wifi', value_type: 'Boolean', raw_value });
const asks = (wish: string) => `A Customer Service Representative is requesting to ${wish}`;
const processed = () => trackedExtras('Device command processed');
const Which = 'Change setting';

beforeEach(async () => {
  await openApp({ registered: true });
  initializeNotifications();
});

test.each<[string, object | undefined, object, object]>([
  ['turn Wi-Fi ON.', wifi(1), { Which, Result: 'Succeeded', Setting: 'wifi', Value: true }, { wifi: 1 }],
  ['turn Wi-Fi ON.', wifi('1'), { Which, Result: 'Succeeded', Setting: 'wifi', Value: true }, { wifi: 1 }],
  ['turn Wi-Fi OFF.', wifi(0), { Which, Result: 'Succeeded', Setting: 'wifi', Value: false }, { wifi: 0 }],
  [
    'change Ringer volume to 7.',
    { key: 'ringer_volume', raw_value: 7 },
    { Which, Result: 'Succeeded', Setting: 'ringer_volume', Value: 7 },
    { ringer_volume: 7 },
  ],
  [
    'open the Battery settings screen.',
    { key: 'launch_screen', raw_value: 'battery' },
    { Which: 'Launch screen', Result: 'Succeeded', Screen: 'battery' },
    {},
  ],
  ['change some your settings.', undefined, { Which, Result: 'Failed' }, {}],
])('the user is asked to let support %s', async (wish, extras, event, settings) => {
  await settled(() => phone.push(change(extras)));
  expect(phone.showing).toMatchObject({ title: 'Remote settings change', message: asks(wish) });
  expect(phone.deviceAdmin.state().settings).toEqual({});
  await answer('Allow');
  expect(phone.deviceAdmin.state().settings).toEqual(settings);
  expect(processed()).toEqual([event]);
});

test('a refusal changes nothing, and a failure is shown', async () => {
  const processCommands = jest.spyOn(QuenbyDiagnostics, 'processCommands');
  await settled(() => phone.push(change(wifi(1))));
  await answer('Cancel');
  expect(processCommands).not.toHaveBeenCalled();

  phone.fail('QuenbyDiagnostics.processCommands', new Error('Not allowed'));
  await settled(() => phone.push(change(wifi(1))));
  await answer('Allow');
  expect(phone.showing).toMatchObject({ title: 'Setting change failed', message: 'Not allowed' });
  expect(processed()).toMatchObject([{ Result: 'Canceled' }, { Result: 'Failed' }]);
});

test('in the background it leaves a notice, which asks when it is opened', async () => {
  phone.setPermission('notifications', 'granted');
  await runCommandInBackground(change(wifi(1)));
  expect(phone.showing).toBeUndefined();
  expect(phone.localNotices.shown()).toMatchObject([
    { message: asks('turn Wi-Fi ON.'), channelId: 'Remote Support', uniqueId: 1 },
  ]);
  expect(tracked('Device command notification sent')).toHaveLength(1);

  await settled(() => phone.localNotices.open('Remote settings change'));
  await answer('Allow');
  expect(phone.deviceAdmin.state().settings).toEqual({ wifi: 1 });
});
