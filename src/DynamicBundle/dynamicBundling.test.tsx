/*
 * Tests the logic behind the service choice mostly without its screens: saving, reporting, the
 * default bundle and the hooks that read the result. A typical test starts the app's services for
 * a phone number, saves and then refreshes the features, since the saved keys are read back from
 * there. Simulated servers hold the data and record each request, and the phone number decides the
 * group and what is refused.
 */
import { phone } from '@/platform/phone/phone';
import { registerOkta } from '@/services/account/registerOkta';
import { useDynamicBundling } from '@/services/bundles/useDynamicBundling';
import { getFeatures, refreshAppInstallInfo } from '@/services/features/features';
import { currentRoute, drawHook, openApp, servers, settled, startApp, trackedExtras } from '@/testing/app';
import { saveServiceSelections, shouldLaunchDynamicBundle, useServiceSelections } from './dynamicBundling';
import { bundles, selectedBundleFromServices } from './selection/bundles';
import { allServices, fetchService } from './selection/services';
import { startDefaultBundle } from './startDefaultBundle';

const [experiment, control, saveRefused, limitRefused] = [
  '2025550190',
  '2025550135',
  '2025550136',
  '2025550137',
];
/**
 * The extras of the completion events tracked so far, in which a test can see both the content and
 * the number of reports.
 */
const reported = () => trackedExtras('Service selection complete');
const selection = async () => (await getFeatures()).dynamicBundleFeature?.selectedServices;

// The hook is first drawn after the save and the refresh, so it must read the present value and
// can't rely on being told of a change.
test('a view gets the selection that was saved before it showed', async () => {
  await startApp({ phoneNumber: experiment });
  await saveServiceSelections(['yvk'], 'custom', []);
  await refreshAppInstallInfo();
  const { result } = await drawHook(useServiceSelections);
  expect(result.current).toEqual(['yvk']);
});

// Every similar service has to name exactly the one key that named it, so variants come in pairs.
// A third variant, or a link in one direction only, fails here.
test('each bundle costs 80 credits, and variants of a service name each other', () => {
  expect(bundles.map(({ services }) => services.reduce((sum, { credits }) => sum + credits, 0))).toEqual([
    80, 80,
  ]);
  for (const { key, similarServices = [] } of allServices) {
    for (const similar of similarServices) expect(fetchService(similar)?.similarServices).toEqual([key]);
  }
});

// The first row has the services in another order than the one the default bundle is saved in, so
// order doesn't count. The second has the same four and one of them twice, which is no match.
test.each([
  [['yvk', 'screen-damage', 'antivirus', 'backup5'], 'most-popular'],
  [['yvk', 'screen-damage', 'antivirus', 'backup5', 'yvk'], undefined],
  [[], undefined],
])('%j is the bundle %s', (keys, bundle) => {
  // Sorting a frozen array in place throws, so this also proves that the caller's list isn't
  // changed.
  expect(selectedBundleFromServices(Object.freeze(keys))?.key).toBe(bundle);
});

// Runs once for a user without an account and once for one with it; both must give the same
// results.
test.each([{}, { account: 'cora@example.com' }])(
  'what %j saves is reported, and comes back in the features',
  async (user) => {
    await startApp({ phoneNumber: experiment, ...user });
    expect(await shouldLaunchDynamicBundle()).toBe(true);
    // 'unknown' belongs to no service: it is left out of the report but saved and returned with
    // the others. yvk is in the old and the new list, so it is neither added nor removed.
    expect(await saveServiceSelections(['yvk', 'unknown', 'backup5'], 'custom', ['antivirus', 'yvk'])).toBe(
      true,
    );
    expect(reported()).toEqual([
      {
        Bundle: 'Custom',
        Services: ['Personal Grenvik', 'Quenby Cloud (5 GB)'],
        Removed: ['Antivirus by Avast'],
        Added: ['Quenby Cloud (5 GB)'],
      },
    ]);
    await refreshAppInstallInfo();
    expect(await selection()).toEqual(['yvk', 'unknown', 'backup5']);
    // The limit follows from the chosen backup service: backup5 sets it to 5.
    expect(servers.sent('updateBackupLimit')).toMatchObject([{ variables: { input: { backupLimit: 5 } } }]);
    // The same question was answered with true before the save, so the selection is what ends the
    // launch.
    expect(await shouldLaunchDynamicBundle()).toBe(false);
  },
);

// The services are saved before the account exists, so they have to survive the registration.
test('the services stay when their user makes an account', async () => {
  await startApp({ phoneNumber: experiment });
  await saveServiceSelections(['yvk'], 'custom', []);
  const account = { email: 'mia.roth@example.com', password: 'Rainy-Day7!', lineNumber: experiment };
  expect(await registerOkta(account)).toEqual({ success: true });
  await refreshAppInstallInfo();
  expect(await selection()).toEqual(['yvk']);
});

// The first check makes sure that the backup feature was there to begin with; otherwise the null
// at the end would prove nothing.
test('a selection without backup switches the backup off', async () => {
  await startApp({ phoneNumber: experiment });
  expect((await getFeatures()).synchronossFeature).not.toBeNull();
  await saveServiceSelections(['yvk'], 'custom', []);
  await refreshAppInstallInfo();
  expect((await getFeatures()).synchronossFeature).toBeNull();
});

// A refused save comes back as false and doesn't throw, in contrast to a refused limit. Both lists
// are joined, so one comparison shows that neither a report nor a limit request was made.
test('after a refused save nothing is reported and no limit is set', async () => {
  await startApp({ phoneNumber: saveRefused });
  expect(await saveServiceSelections(['backup50'], 'custom', [])).toBe(false);
  expect([...reported(), ...servers.sent('updateBackupLimit')]).toEqual([]);
});

// The selection itself has been saved by then, which is why one report exists although the promise
// rejects.
test('a refused limit reaches the caller', async () => {
  await startApp({ phoneNumber: limitRefused });
  await expect(saveServiceSelections(['backup50'], 'custom', [])).rejects.toThrow('backup limit');
  expect(reported()).toHaveLength(1);
});

// The start is run twice on purpose. The control group gets the default bundle and a single
// report, so the second run must notice the selection; the experiment group is left to choose for
// itself.
test.each([
  [control, ['backup5', 'antivirus', 'yvk', 'screen-damage']],
  [experiment, []],
])('at the start %s is left with %j', async (phoneNumber, keys) => {
  await startApp({ phoneNumber });
  await startDefaultBundle();
  await startDefaultBundle();
  expect(await selection()).toEqual(keys);
  expect(reported()).toHaveLength(keys.length > 0 ? 1 : 0);
});

describe('a selection that an earlier version kept', () => {
  const record = '{"selectedServices":["yvk"]}';
  // The columns are the stored text, whether the servers can be reached, the services in the
  // features afterwards, and what remains in the store.
  test.each([
    ['is sent and removed', record, true, ['yvk'], undefined],
    ['waits while the phone is offline', record, false, [], record],
    ['is dropped when it can’t be read', '{"sel', true, [], undefined],
    ['stays when it is empty', '{}', true, [], '{}'],
  ])('%s', async (_, stored, isReachable, saved, left) => {
    // The record and the connection have to be set before `openApp`, because the opening is what
    // deals with them. In all four cases the user must still reach the dashboard.
    await startApp({ phoneNumber: control });
    phone.keyValueStore.put('dynamicBundle', stored);
    servers.isReachable = isReachable;
    await openApp();
    expect(currentRoute().name).toBe('DashboardScreen');
    expect(await selection()).toEqual(saved);
    expect(phone.keyValueStore.state().dynamicBundle).toBe(left);
  });
});

// `toBe` compares identity: after a save of equal services and a refresh, the hook must return the
// very same object. A new one with equal content would make views and effects that depend on it
// run again.
test('the group is no new value while the services stay the same', async () => {
  const { result } = await drawHook(useDynamicBundling, { registered: true, carrier: 'Fostrin' });
  const group = result.current;
  expect(group).toEqual({ group: 'control', selectedServices: ['backup50', 'antivirus', 'yvk'] });
  await saveServiceSelections(['backup50', 'antivirus', 'yvk'], 'custom', []);
  await settled(refreshAppInstallInfo);
  expect(result.current).toBe(group);
});
