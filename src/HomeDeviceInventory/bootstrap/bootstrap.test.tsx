// @tenant home
import { act } from '@testing-library/react-native';
import type { DeviceInventoryFeatureV2 } from '@/config/features/featureTypes';
import { useFeatures } from '@/services/features/features';
import { clearTokens, revokeRefreshToken } from '@/services/okta';
import {
  drawHook,
  openApp,
  pass,
  screen,
  sentVariables,
  servers,
  settled,
  startApp,
  state,
} from '@/testing/app';
import { CreateOrGetInventory, GetInitialSettings, ReloadData } from '../actions';
import { initialApplicationState } from '../homeDeviceInventorySlice';
import { selectAreInventoriesSettled } from '../selectors';
import { useContractInfo } from '../useContractInfo';
import { useManagedAccessToken } from './useAccessToken';
import { useContractIdRefresh } from './useContractIdRefresh';

/**
 * Spread first in the tests, so that a later `account`, `carrier` or `features` adds to it or
 * takes its place.
 */
const withPhones = { carrier: 'qb_home_plus_mobile', account: 'hana@example.com' };
/**
 * Takes the feature from the running app, so the chosen carrier decides what the hook gets.
 */
const usePolicy = () => useContractIdRefresh(useFeatures().deviceInventoryFeature);
/**
 * Reads the store anew at each call. A value taken before a dispatch is the old one, so the tests
 * call this again after it.
 */
const inventory = () => state().homeDeviceInventory;

test('a contract with phones loads both inventories and all that belongs to them', async () => {
  const { result } = await drawHook(useContractInfo, withPhones);
  expect(result.current).toEqual({ accessToken: expect.any(String), contractId: 'QH-771203' });
  const { userData, device, enrolledDevice, deviceType, category, error } = inventory();
  expect(userData).toMatchObject({
    email: 'hana@example.com',
    phoneNumber: '2025550105',
    dealerCode: 'QH01',
    catalogSource: 'ess',
    contentApiKey: 'local-content',
    fileClaimUrl: expect.stringContaining('portal/claims'),
    showEnrolledDevices: true,
    receiptUploadEnabled: true,
  });
  // Asks for exactly four devices, each with the id of the home inventory. One of the mobile
  // inventory in this list would fail here.
  expect(device.devices.map(({ inventoryId }) => inventoryId)).toEqual(Array(4).fill(userData.inventoryId));
  expect(enrolledDevice.mobileDevices.map(({ diagnosticStatus }) => diagnosticStatus)).toEqual([
    'PASSED',
    'PENDING',
  ]);
  // The first type has the id 0, which is a real id although it is falsy.
  expect(deviceType.deviceTypes[0]).toMatchObject({ id: 0, code: 'REFR' });
  expect(deviceType.mobileDeviceTypes).toHaveLength(3);
  expect(category.categories).not.toEqual([]);
  expect(error.error).toBe(false);
  // One request for each of the two inventories, and none repeated.
  expect(servers.sent('createOrGetInventory')).toHaveLength(2);
});

test.each([
  ['hana@example.com', false],
  ['cora@example.com', true],
])('the dashboard tells %s whether a phone is covered', async (account, isUncovered) => {
  await openApp({ ...withPhones, account });
  expect(inventory().enrolledDevice.gezUvozavDeviceStatus).toBe('SUCCESS');
  // `queryByText` gives null for a missing text instead of throwing, so one line serves both the
  // covered and the uncovered account.
  expect(screen.queryByText('Your mobile phone’s not covered!') !== null).toBe(isUncovered);
});

/**
 * Only what tells policies apart is a parameter. The type is HOME unless a case says otherwise.
 */
const policy = (policyNumber: string, masterCertificateNumber: string | null, policyType = 'HOME') => ({
  policyNumber,
  dealerId: 'QH01',
  masterCertificateNumber,
  policyType,
});

// In the first case QH-771203 has certificate A. `other` has B and is left out, QH-771204 shares A
// and is asked for, and `third` shares A too but isn't. In the second case both certificates are
// null, which doesn't make them one plan: only the first policy is asked for, although it is the
// MOBILE one.
test.each([
  [
    [
      policy('QH-771203', 'A'),
      policy('other', 'B'),
      policy('QH-771204', 'A', 'MOBILE'),
      policy('third', 'A'),
    ],
    ['QH-771203', 'QH-771204'],
  ],
  [[policy('QH-771204', null, 'MOBILE'), policy('QH-771203', null)], ['QH-771204']],
])('only the first policy and one more of its plan get an inventory', async (policies, asked) => {
  const deviceInventoryFeature = { catalogUrl: '', policies } as DeviceInventoryFeatureV2;
  await drawHook(useContractInfo, { ...withPhones, features: { deviceInventoryFeature } });
  // `toMatchObject` compares arrays by length and order too, so a further request would fail here
  // even though the inputs are matched only in part.
  expect(sentVariables('createOrGetInventory')).toMatchObject(
    asked.map((policyCertificateNumber) => ({ input: { policyCertificateNumber } })),
  );
});

test('the first version of the feature loads the categories, and names no inventory', async () => {
  await drawHook(useContractInfo, { ...withPhones, carrier: 'vqj' });
  expect(inventory().userData).toMatchObject({
    contractId: 'QH-771203',
    dealerCode: '',
    catalogUrl: null,
    subFeatures: [],
  });
  expect(inventory().category.categories).not.toEqual([]);
  // The settings count as loaded although no inventory was ever asked for.
  expect(inventory().initialSettings.getInitialSettingsStatus).toBe('SUCCESS');
  expect(servers.sent('createOrGetInventory')).toEqual([]);
});

test('a second start keeps the inventories of the same contract, and of no other', async () => {
  const { store } = await drawHook(useContractInfo, withPhones);
  // These three are taken out of the data for the second start. If they are in the store
  // afterwards, they were kept and not handed in again.
  const { inventoryId, mobileInventoryId, receiptUploadEnabled, ...userData } = inventory().userData;
  // From here on no answer about inventories arrives, so ids found below can't come from a new
  // request.
  servers.hold('createOrGetInventory');
  await settled(() => store.dispatch(GetInitialSettings(userData)));
  expect(inventory().userData).toMatchObject({ inventoryId, mobileInventoryId, receiptUploadEnabled });
  // The slash and the question mark would cut the path short or split it if they went into the
  // address as they are. Encoded they are `%2F` and `%3F`, as the last request has to show.
  await settled(() => store.dispatch(GetInitialSettings({ ...userData, contractId: 'a/b?' })));
  expect(selectAreInventoriesSettled(state())).toBe(false);
  expect(servers.sent('/inventory/contracts').at(-1)?.url.pathname).toContain(
    '/contracts/a%2Fb%3F/deviceSummary',
  );
});

test('inventories that can’t be had are an error, which asking again mends', async () => {
  // The app starts before the connection is cut, so the start itself isn't what fails.
  const { store } = await startApp(withPhones);
  servers.cutOff.add('createOrGetInventory');
  await drawHook(useContractInfo);
  // The failure shows in the status of the initial settings, while the general error flag stays
  // down.
  expect(inventory()).toMatchObject({
    initialSettings: { getInitialSettingsStatus: 'ERROR' },
    error: { error: false },
  });
  servers.cutOff.clear();
  // This action alone has to finish the interrupted start: it sets the status right and the four
  // devices follow, without another `GetInitialSettings`.
  await settled(() => store.dispatch(CreateOrGetInventory()));
  expect(inventory().initialSettings.getInitialSettingsStatus).toBe('SUCCESS');
  expect(inventory().device.devices).toHaveLength(4);
});

test('an answer of null is such an error too', async () => {
  await drawHook(useContractInfo, { ...withPhones, account: 'blank@example.com' });
  expect(inventory().initialSettings.getInitialSettingsStatus).toBe('ERROR');
  // With no inventory to name, the devices aren't even asked for.
  expect(servers.sent('devices')).toEqual([]);
});

test('an expired token is refreshed once for all loads', async () => {
  const { store } = await drawHook(useContractInfo, { ...withPhones, account: 'hurried@example.com' });
  const refreshes = () => servers.sent('POST /oauth2/default/v1/token').length;
  // Counted after the start, so refreshes made by the start don't matter.
  const before = refreshes();
  // Moves the clock five seconds on, by which time this account's token has expired. `ReloadData`
  // then starts its loads with an old token, and they have to share one refresh.
  jest.useFakeTimers({ now: Date.now() + 5000 });
  await settled(() => store.dispatch(ReloadData()));
  expect(inventory().error).toEqual({ error: false });
  expect(refreshes()).toBe(before + 1);
});

test('the end of a registration forgets the user, and what is still under way', async () => {
  const { store, unmount } = await drawHook(useContractInfo, withPhones);
  // The order matters. The hook goes first, so it can't start a load of its own; then the reload
  // is held midway, the user is removed, and only then do the answers come. They must not fill the
  // emptied state again.
  await unmount();
  const release = servers.hold('devices');
  await settled(() => store.dispatch(ReloadData()));
  await settled(() => store.dispatch({ type: 'REGISTRATION/UNREGISTER' }));
  await settled(release);
  expect(inventory()).toEqual(initialApplicationState);
});

// The second account has no contract, so its policy stays undefined, but the refresh has to end
// there as well.
test.each([
  ['hana@example.com', { policyNumber: 'QH-771203', dealerId: '' }],
  ['dan@example.com', undefined],
])('a refresh finds the contract of %s', async (account, firstPolicy) => {
  const { result } = await drawHook(usePolicy, { carrier: 'plimsa', account });
  expect(result.current.firstPolicy).toBeUndefined();
  await act(result.current.onRefreshContracts);
  expect(result.current).toMatchObject({ firstPolicy, isRefreshing: false });
});

test('contracts count, whatever error came beside them', async () => {
  const { result } = await drawHook(usePolicy, { carrier: 'plimsa', account: 'dan@example.com' });
  const data = { refreshAndFetchCasContracts: { contracts: [null, 7] } };
  servers.answer('refreshAndFetchCasContracts', { data, errors: [{ message: 'One is missing' }] });
  await act(result.current.onRefreshContracts);
  expect(result.current.firstPolicy).toEqual({ policyNumber: '7', dealerId: '' });
});

test('a feature that comes late gives the first policy; a later one doesn’t change it', async () => {
  // The hook's callback reads this variable at each render, so a new value followed by `rerender`
  // acts like a feature that arrives late.
  let feature: DeviceInventoryFeatureV2 | null = null;
  const { result, rerender } = await drawHook(() => useContractIdRefresh(feature));
  // The first round goes from null to `first`. The second offers `second`, and the hook has to
  // stay with `first`.
  for (const number of ['first', 'second']) {
    feature = { catalogUrl: '', policies: [policy(number, null)] } as DeviceInventoryFeatureV2;
    await rerender(undefined);
    expect(result.current.firstPolicy?.policyNumber).toBe('first');
  }
});

describe('a screen that needs a token', () => {
  // One mock serves all tests of this group, so its calls are cleared before each.
  const replace = jest.fn();
  const open = () => drawHook(() => useManagedAccessToken({ replace }));
  beforeEach(async () => {
    replace.mockClear();
    await startApp(withPhones);
  });

  // Two ways to end the session, both done before the hook is drawn, so its very first refresh is
  // refused.
  test.each([revokeRefreshToken, clearTokens])(
    'gives way to the sign-in where the provider refuses',
    async (end) => {
      await end();
      await open();
      // Exactly one call is allowed. `onSuccess` is among its options too, but a partial match
      // leaves it unchecked.
      expect(replace.mock.calls).toMatchObject([
        ['OktaSignInScreen', { email: 'hana@example.com', hideBackButton: true }],
      ]);
    },
  );

  test('stops waiting for a provider that never answers', async () => {
    const release = servers.hold('/oauth2');
    // Set before the hook is drawn, so that its time limit runs on the fake clock and `pass` can
    // use it up without a real wait.
    jest.useFakeTimers();
    const { result } = await open();
    await pass(30_000);
    expect(result.current.hasFailed).toBe(true);
    // Lets the held request finish within this test.
    await settled(release);
  });

  test('can try again where the provider is out of reach', async () => {
    servers.cutOff.add('/oauth2');
    const { result } = await open();
    expect(result.current.hasFailed).toBe(true);
    servers.cutOff.clear();
    await settled(result.current.retry);
    expect(result.current).toMatchObject({ accessToken: expect.any(String), hasFailed: false });
    // A provider out of reach isn't a refusal, so the user is never sent to the sign-in.
    expect(replace).not.toHaveBeenCalled();
  });
});
