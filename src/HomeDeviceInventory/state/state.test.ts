/*
 * Tests the inventory's reducers together, without a store or tasks. Each case folds a row of
 * actions over the initial state and checks what comes out.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import * as actions from '../actions';
import { homeDeviceInventoryReducer, initialApplicationState } from '../homeDeviceInventorySlice';
import type { InventoryRecord } from '../records';

const after = (...all: UnknownAction[]) => all.reduce(homeDeviceInventoryReducer, initialApplicationState);

test('an action that no slice handles leaves the very same state; one that is handled, the other slices', () => {
  // toBe compares identity, so a slice that copied itself for a foreign action would fail here
  // though its values were equal.
  expect(after({ type: 'REGISTRATION/UNREGISTER' }, actions.GetDevices())).toBe(initialApplicationState);
  expect(after(actions.OpenSearch()).device).toBe(initialApplicationState.device);
});

// The pair differs in letter case alone, which pins the exact comparison.
test.each([
  ['YORVANE', true],
  ['Yorvane', false],
])('the provider %s decides on receipts, until user data replace everything', (policyProvider, isEnabled) => {
  const gadgetInventory = { id: 7, program: { policyProvider } } as InventoryRecord;
  const known = actions.CreateOrGetInventoriesSuccess({ gadgetInventory });
  expect(after(known).userData).toMatchObject({ inventoryId: 7, receiptUploadEnabled: isEnabled });
  // If the saved data were merged, the id 7 from the step before would still be there.
  expect(after(known, actions.SaveUserData(initialApplicationState.userData)).userData).not.toHaveProperty(
    'inventoryId',
  );
});

test('an error keeps its message until one without a value is sent', () => {
  const failed = actions.SetErrorState({ error: true, message: 'Broken' });
  expect(after(failed, actions.SetErrorState({ error: false })).error).toEqual({
    error: false,
    message: 'Broken',
  });
  // Spreading copies a key even when its value is undefined, so this one overwrites "Broken".
  // toEqual then treats the undefined key as absent.
  expect(after(failed, actions.SetErrorState({ error: false, message: undefined })).error).toEqual({
    error: false,
  });
});

test('the guide filter keeps troubleshooting and the chosen sub-categories, as they were when it ran', () => {
  const guides = [
    { id: 'a', type: 'KorvelHowToContentItem', subCategory: 'Sound' },
    { id: 'b', type: 'LinkedTroubleshootingContentItem', subCategory: 'Power' },
    { id: 'c', type: 'LinkedVideoContentItem', subCategory: 'Picture' },
    { id: 'd', type: 'LinkedTutorialContentItem' },
  ];
  const [sound, picture] = [actions.ToggleFilterList('Sound'), actions.ToggleFilterList('Picture')];
  // Sound is chosen, Picture joins it and Sound is dropped, so the filter runs with Picture alone:
  // b passes as troubleshooting, c by its sub-category. The last toggle puts Sound behind Picture,
  // but the filtered list doesn't follow without another run.
  const steps = [
    { type: 'GET_GUIDES_SUCCESS', payload: guides },
    sound,
    picture,
    sound,
    actions.FilterList(),
    sound,
  ];
  expect(after(...steps).guideOptions).toEqual({
    guidesContent: guides,
    filterList: ['Picture', 'Sound'],
    filteredGuidesContent: [guides[1], guides[2]],
  });
  expect(after(...steps, actions.ResetFilterCount()).guideOptions).toEqual({
    guidesContent: guides,
    filterList: [],
    filteredGuidesContent: [],
  });
});
