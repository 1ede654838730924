/*
 * Starts the store on simulated storage and checks what it restores, what it drops and how it
 * copes with bad data. The first test provides the store for the whole process, and the two after
 * it wait for that one, so they can't run without it. Tests that need a fresh start call
 * makeStore, which builds a store without providing it.
 */
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { storePromise } from '@/services/appStore';
import { getUserIdentification, saveUserIdentification } from '@/services/consent/userIdentification';
import { sleep } from '@/services/helpers/sleep';
import { deviceListActions } from '@/services/store/deviceList';
import { runWatcherTask } from '@/services/store/watcherTasks';
import { makeStore, startStore } from './store';

/**
 * Effects and their writes to storage aren't awaited by a dispatch, so the tests give them a
 * moment.
 */
const settled = () => sleep(20);
/**
 * Without a registration the reducer keeps the device list empty, so a test about devices has to
 * dispatch this first, on each store.
 */
const registration = { type: 'REGISTRATION/INITIALIZE', appInstall: { id: 'install' } };

test('after a failed start the next attempt gives the store that everybody waits for', async () => {
  phone.fail('keyValueStore.multiGet', new Error('Disk error'));
  await saveUserIdentification({ countryCode: 'AU' });
  await expect(startStore()).rejects.toThrow('Disk error');
  // Two calls at once share one start, so only one store is built.
  await Promise.all([startStore(), startStore()]);
  const store = await storePromise;
  expect(store.getState().navigation).toEqual({ navigator: 'Initial' });
  await settled();
  // Left over from a registration that is gone.
  expect(await getUserIdentification()).toBeUndefined();
});

test('the scanned devices survive a restart', async () => {
  const record = { mac_address: 'aa', recog_rank: 3, name: 'Lamp' };
  const before = await storePromise;
  before.dispatch(registration);
  before.dispatch(deviceListActions.updateMacAddressCache([record]));
  await settled();
  const store = await makeStore();
  store.dispatch(registration);
  // The new store begins with an empty cache and fills it from storage on this action.
  store.dispatch(deviceListActions.initMacAddressCache());
  await settled();
  expect(store.getState().deviceList.macAddressCache).toEqual({ aa: record });
});

test('the selected carrier decides on the tab bar until the choice is reset', async () => {
  const store = await storePromise;
  const change = async (tabBarType?: 'dashboard') => {
    const { default: carrier } = whiteLabelConfiguration.carriers;
    jest.replaceProperty(whiteLabelConfiguration, 'carriers', { default: { ...carrier, tabBarType } });
    store.dispatch({ type: 'CARRIER_SELECTION_CHANGED_ACTION' });
    await settled();
    return store.getState().tabSelected;
  };
  store.dispatch({ type: 'RESET_TAB_TYPE_ACTION' });
  expect(await change()).toMatchObject({ tabBarType: 'default', tabBarSet: false });
  expect(await change('dashboard')).toMatchObject({ tabBarType: 'dashboard', tabBarSet: true });
});

test('watchers of a feature hear the actions from the moment at which they start', async () => {
  const { takeEvery } = await import('redux-saga/effects');
  const heard: string[] = [];
  const store = await makeStore();
  // Sent before the watcher runs, so it must be missing from what was heard.
  store.dispatch({ type: 'early' });
  await runWatcherTask(function* () {
    yield takeEvery('*', ({ type }) => {
      heard.push(type);
    });
  });
  store.dispatch({ type: 'late' });
  expect(heard).toEqual(['late']);
});

test.each(['no list', '{"a": 1}', '["new-dashboard", 5]'])(
  'stored groups %j stop no start',
  async (stored) => {
    await keyValueStore.setItem(storageKeys.experimentGroupIds, stored);
    const groups = (await makeStore()).getState().experiments.groupIds;
    // Text that isn't JSON, an object and a list with a number in it are all survivable. The valid
    // group may be kept or dropped, but the 5 must not get through.
    expect(groups.filter((group) => group !== 'new-dashboard')).toEqual([]);
  },
);
