/*
 * Checks the reducers of the scanned devices, the registration modal and the tab selection as
 * plain functions, without a store. Besides the values it checks identity: an action or a scan
 * that changes nothing must return the very same object.
 */
import {
  deviceListActions,
  deviceListSlice,
  type ScanRecord,
  updateCache,
} from '@/services/store/deviceList';
import { hideModal, modalReducer, showModal } from '@/services/store/registrationModal';
import { initialState as initialTabs, tabSelectedReducer } from '@/services/store/tabSelected';

const record = (address: string | undefined, rank: number | undefined, name = 'new'): ScanRecord => ({
  mac_address: address,
  recog_rank: rank,
  name,
});

test.each<[string, ScanRecord[], string | undefined]>([
  ['a better recognised record', [record('aa', 6)], 'new'],
  ['an equally recognised record', [record('aa', 5)], 'known'],
  ['the first of two equal records', [record('aa', 7, 'first'), record('aa', 7, 'second')], 'first'],
  ['a record without an address', [record(undefined, 9)], 'known'],
  ['a record without a rank', [record('aa', undefined)], 'known'],
])('the cache of scanned devices after %s', (_, records, name) => {
  // The known record has rank 5. Rank 6 replaces it, another 5 doesn't, and of two records with
  // rank 7 the first stays, because only a higher rank wins.
  const cache = { aa: record('aa', 5, 'known') };
  const updated = updateCache(records, cache);
  expect(updated.aa?.name).toBe(name);
  // The old cache must stay untouched, since it may be part of the store's state.
  expect(cache.aa.name).toBe('known');
  if (name === 'known') expect(updated).toBe(cache);
});

test('an unrecognised device never enters the cache', () => {
  // Rank 0 means no entry even where the cache is empty and there is nothing to beat.
  expect(updateCache([record('bb', 0)])).toEqual({});
});

test('a device is new until it was looked at or deleted', () => {
  const { addNewDevice, markDeviceViewed, deleteDevices } = deviceListActions;
  const actions = [
    addNewDevice('1'),
    addNewDevice('2'),
    addNewDevice('3'),
    markDeviceViewed('1'),
    deleteDevices(['2']),
  ];
  // Three devices are added, 1 is viewed and 2 is deleted, which leaves 3 alone.
  const state = actions.reduce(deviceListSlice.reducer, deviceListSlice.getInitialState());
  expect(state.newDevices).toEqual({ 3: true });
});

test('the modal is shown and hidden', () => {
  const shown = modalReducer(undefined, showModal());
  expect(shown.modal).toBe(true);
  const hidden = modalReducer(shown, hideModal());
  expect(hidden.modal).toBe(false);
  expect(modalReducer(hidden, hideModal())).toBe(hidden);
});

// The odd cases are the falsy ones: index 0 becomes false, an empty tab bar type becomes "default"
// and counts as not set, and a missing reset flag becomes false.
test.each([
  ['SELECTED_INITIAL_INDEX_ACTION', { initialIndex: 2 }, { initialIndex: 2 }],
  ['SELECTED_INITIAL_INDEX_ACTION', { initialIndex: 0 }, { initialIndex: false }],
  ['TAB_BAR_TYPE_ACTION', { tabBarType: 'dashboard' }, { tabBarType: 'dashboard', tabBarSet: true }],
  ['TAB_BAR_TYPE_ACTION', { tabBarType: '' }, { tabBarType: 'default', tabBarSet: false }],
  ['RESET_NAVIGATOR_ACTION', { isResetIndex: true }, { isResetIndex: true }],
  ['RESET_NAVIGATOR_ACTION', {}, { isResetIndex: false }],
  ['CARRIER_SELECTION_CHANGED_ACTION', {}, {}],
])('%s with %j', (type, fields, changes) => {
  // Every field differs from what the cases expect to change, so a field that is wrongly touched
  // or left alone shows.
  const from = { initialIndex: 1, tabBarType: 'other', tabBarSet: true, isResetIndex: 1 };
  expect(tabSelectedReducer(from, { type, ...fields })).toEqual({ ...from, ...changes });
  expect(tabSelectedReducer(from, { type: 'RESET_TAB_TYPE_ACTION' })).toEqual(initialTabs);
});
