// @switches sundrel
import type { updateSundrelCoveragesMutationVariables } from '@/config/gatewayTypes';
import { storageKeys } from '@/config/storageKeys';
import { phone } from '@/platform/phone/phone';
import { storePromise } from '@/services/appStore';
import { fetchSundrelPolicy } from '@/services/coverages/fetchSundrelPolicy';
import { navigationActions } from '@/services/navigation/navigationState';
import { getValue } from '@/services/storage/storedValues';
import {
  allowConsole,
  answer,
  currentRoute,
  goBack,
  goTo,
  openApp,
  press,
  screen,
  servers,
  settled,
  state,
  waitFor,
} from '@/testing/app';
import { shouldLaunchOnboarding } from './SundrelUtils';

const cart = () => state().sundrel.selectedCoverages.map(({ productCode }) => productCode);
/**
 * Takes the input of the first save that is listed. If none was sent, there are no variables to
 * read from and the test fails here.
 */
const saved = () => {
  const [{ variables } = {}] = servers.sent('updateSundrelCoverages');
  return (variables as updateSundrelCoveragesMutationVariables).input;
};

async function openOnboarding(phoneNumber?: string) {
  await openApp({ carrier: 'sundrel', account: 'hana@example.com', phoneNumber });
  await screen.findByText('Welcome to Sundrel!');
}

/**
 * Goes through the tabs to the review and from there into editing, so that a step back later has
 * ReviewSelections to return to.
 */
async function openModification() {
  // The flow's navigator has the name of its first screen.
  allowConsole(/same name nested/);
  await openApp({ carrier: 'sundrel', account: 'cora@example.com' });
  await press(await screen.findByRole('button', { name: /^Sundrel/ }));
  await press(await screen.findByRole('button', { name: 'Edit' }));
  await screen.findByText('Pick Your Services');
}

test('the stored answers of the gateway hold the coverages, but nothing to reach the customer by', async () => {
  await openOnboarding();
  // The cache may reach the storage some time after the answer is shown, so the read is repeated.
  // While the text lacks the coverages the expectation throws, and parsing waits for a round that
  // finds them.
  const stored = await waitFor(
    async () => {
      const text = await getValue(storageKeys.gatewayCache);
      expect(text).toContain('ESSENTIALS');
      return JSON.parse(text ?? '');
    },
    { timeout: 5000 },
  );
  // Apollo's cache writes a field's arguments into its key, so the entry is found by how the key
  // begins.
  const kept = Object.entries(stored.ROOT_QUERY).find(([field]) =>
    field.startsWith('getSundrelCoverages'),
  )?.[1];
  // Shows that the entry really holds coverages; an empty one would pass the next check just as
  // well.
  expect(JSON.stringify(kept)).toContain('ESSENTIALS');
  expect(JSON.stringify(kept)).not.toMatch(/"(address|lineNumber|name|zipCode)"/);
});

test('the default services are kept, also when the coverages can’t be read again afterwards', async () => {
  await openOnboarding();
  await press('View default services');
  // A save is followed by a new read of the coverages. That read now fails, and the confirmation
  // must come all the same.
  servers.cutOff.add('getSundrelCoverages');
  await press('Keep them');
  await screen.findByText("You're all set!");
  expect(saved()).toMatchObject({
    chosenProductCode: 'ESSENTIALS',
    contractNumber: '100200300',
    zipCode: '20500',
  });
  // The save lists coverages that weren't chosen as well, so only those marked as selected count.
  // A core coverage is sent as selected without being in the cart, and it stands ahead of the
  // cart's own.
  const choices = saved().selectedOptionalCoverages;
  expect(choices.filter(({ isSelected }) => isSelected).map(({ productCode }) => productCode)).toEqual([
    'SUPPORT',
    'PHONE',
    'CLOUD-1',
    'WIFI',
  ]);
  await press('Done');
  expect(state().navigation.navigator).toBe('Tabs');
});

test('a save that fails is told; the screen and the cart stay, and the choice may wait', async () => {
  // The test arranges no failure itself: it comes with this phone number.
  await openOnboarding('2025550195');
  await goTo('ReviewSelections');
  await press('Finish');
  expect(JSON.stringify(phone.showing)).toContain('A Network Error Occurred');
  await answer('OK');
  expect(currentRoute()?.name).toBe('ReviewSelections');
  // CartSummary shows its loading overlay for as long as this flag is set, so a failed save has to
  // clear it.
  expect(state().sundrel.isSaving).toBe(false);
  expect(cart()).toEqual(['PHONE', 'CLOUD-1', 'WIFI']);
  await press('Finish');
  // The second failure is answered the other way: the customer leaves for the tabs with nothing
  // saved, so onboarding is still due afterwards.
  await answer('Not Now');
  expect(state().navigation.navigator).toBe('Tabs');
  expect(await shouldLaunchOnboarding()).toBe(true);
});

test('a save that ends the registration leads to the first run without a word', async () => {
  await openOnboarding();
  await goTo('ReviewSelections');
  // An error with this code takes another path than the network failure above: no alert, and the
  // navigator changes.
  servers.answer('updateSundrelCoverages', {
    errors: [{ message: 'Restricted', extensions: { code: 'restricted' } }],
  });
  await press('Finish');
  expect(state().navigation.navigator).toBe('PreRegistration');
  expect(phone.showing).toBeFalsy();
});

test('the back button waits for a save, and a choice whose answer was lost isn’t asked for again', async () => {
  await openOnboarding();
  await goTo('ReviewSelections');
  servers.unheard.add('updateSundrelCoverages');
  // The answer is held back until release is called, which leaves time to press back in the middle
  // of the save.
  const release = servers.hold('updateSundrelCoverages');
  await press('Finish');
  // True means that a handler took the press. The unchanged route shows that it led nowhere.
  await settled(() => expect(phone.pressBack()).toBe(true));
  expect(currentRoute().name).toBe('ReviewSelections');
  await settled(release);
  // After the release the app still gets no answer, and it can take a while to give up, hence the
  // long timeout.
  await waitFor(() => expect(phone.showing).toBeTruthy(), { timeout: 10_000 });
  expect(await shouldLaunchOnboarding()).toBe(false);
});

test('without a custom bundle the others are offered all the same', async () => {
  // With this number the gateway's answer has no custom bundle, so the button for picking one's
  // own services isn't there.
  await openOnboarding('2025550197');
  await goTo('RecommendedBundle');
  expect(screen.queryByText('Pick My Own Services')).toBeNull();
  await press('Other Bundles');
  await press('Private and Secure');
  await press('Continue');
  expect(cart()).toEqual(['CLOUD-2', 'IDENTITY', 'WIFI']);
  // No second option of a service that is chosen.
  expect(screen.queryByText('Cloud Backup 50 GB')).toBeNull();
  // Phone Repair isn't among the three services in the cart, so it can still be added.
  expect(screen.getByLabelText('Add Phone Repair')).toBeOnTheScreen();
});

test('a bundle names as included what it brings into the cart', async () => {
  await openOnboarding();
  await goTo('RecommendedBundle', { bundleCategory: 'My home' });
  const bundle = screen.getByRole('button', { name: /Connected Home/ });
  // The texts of nested elements are joined without spaces, which is why the names run together.
  // The $ makes sure that no further service is listed.
  expect(bundle).toHaveTextContent(/included:Laptop CareTV CareConsole Care$/);
  await press(bundle);
  await press('Continue');
  expect(cart()).toEqual(['LAPTOP', 'TV', 'GAMING']);
});

test('"Keep them" saves the default bundle, though another one was looked at', async () => {
  await openOnboarding();
  // Another bundle goes into the cart first; otherwise the test couldn't tell the default bundle
  // from whatever the cart holds.
  await goTo('RecommendedBundle', { bundleCategory: 'Entertainment' });
  await press('Connected Home');
  await press('Continue');
  await goTo('SundrelWelcome');
  await press('View default services');
  await press('Keep them');
  expect(saved().chosenProductCode).toBe('ESSENTIALS');
});

test('the back button closes the default services, and no more', async () => {
  await openOnboarding();
  await press('View default services');
  // The press is used up by closing the default services, so the route below is still the welcome.
  await settled(() => expect(phone.pressBack()).toBe(true));
  expect(screen.queryByText('Keep them')).not.toBeOnTheScreen();
  expect(currentRoute().name).toBe('SundrelWelcome');
});

test('coverages that can’t be loaded keep nobody from the tabs', async () => {
  await openApp({ carrier: 'sundrel', account: 'hana@example.com', phoneNumber: '2025550196' });
  expect(state().navigation.navigator).toBe('Tabs');
});

test('an option is swapped with the points that it frees, and going back drops it after a warning', async () => {
  await openModification();
  await press('Add Watch Care');
  await press('Options of Cloud Backup');
  await press('1 TB');
  // Picking an option only marks it; the cart keeps the old one until Update is pressed.
  expect(cart()).toContain('CLOUD-1');
  await press('Update');
  expect(cart()).toEqual(['PHONE', 'WIFI', 'WATCH', 'CLOUD-3']);
  expect(screen.queryByLabelText('Add Laptop Care')).toBeNull();
  // The cloud option is still swapped after this, so the cart differs from the policy and going
  // back has to warn.
  await press('Remove Watch Care');

  await goBack();
  await press('Stay');
  expect(currentRoute()?.name).toBe('PickYourServices');
  await goBack();
  await press('Go back');
  expect(currentRoute()?.name).toBe('ReviewSelections');
  // Editing again starts from the policy, with neither the swapped option nor Watch Care left
  // over.
  await press('Edit');
  expect(cart()).toEqual(['PHONE', 'CLOUD-1', 'WIFI']);
});

test('a newer answer’s prices count at once', async () => {
  await openModification();
  screen.getByText('40 points left');
  // Takes the answer that the app already has, to serve it again with other prices.
  const { data } = (await fetchSundrelPolicy('cache-only')) ?? {};
  // The comma in the pattern keeps a price such as 100 from matching. Each price of 10 rises by
  // 15, so the fall from 40 points left to 10 comes from two such coverages in the cart.
  const dearer = JSON.stringify({ data }).replaceAll('"creditPoints":10,', '"creditPoints":25,');
  servers.answer('getSundrelCoverages', JSON.parse(dearer));
  await settled(() => fetchSundrelPolicy('network-only'));
  expect(screen.getByText('10 points left')).toBeOnTheScreen();
});

test('a change that was undone is none, and a locked coverage stays', async () => {
  await openModification();
  // Pressing a locked coverage must not take it out, which the last line checks.
  await press('Locked: Phone Repair');
  await press('Remove Safe Wi-Fi');
  await press('Add Safe Wi-Fi');
  // No warning is answered here: if one came up, the route would still be PickYourServices.
  await goBack();
  expect(currentRoute()?.name).toBe('ReviewSelections');
  expect(cart()).toContain('PHONE');
});

test('a saved change becomes the policy, and leaving asks nothing', async () => {
  await openModification();
  await press('Add Watch Care');
  await press('Continue to review');
  expect(screen.queryByText('View services')).toBeNull();
  await press('Finish');
  await press('Done');
  // After the save the review is shown as the policy, no longer as a selection that can be
  // changed.
  expect(currentRoute()).toMatchObject({ name: 'ReviewSelections', params: { canModifySelections: false } });
  expect(screen.getByRole('button', { name: 'Watch Care' })).toBeOnTheScreen();
});

test('a welcome without the coverages offers to load them again', async () => {
  servers.cutOff.add('getSundrelCoverages');
  await openApp({ carrier: 'sundrel', account: 'hana@example.com' });
  const store = await storePromise;
  // Without coverages the app doesn't open the flow by itself, so the test enters it through the
  // store.
  await settled(() => store.dispatch(navigationActions.sundrel({})));
  await screen.findByText('Oops');
  servers.cutOff.delete('getSundrelCoverages');
  await press('Try Again');
  expect(await screen.findByText('Welcome to Sundrel!')).toBeOnTheScreen();
});
