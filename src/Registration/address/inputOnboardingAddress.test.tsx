/*
 * Tests the address form with its two lookups mocked, so that each test decides what they answer
 * and when. The form is rendered anew with empty parts before each test, under fake timers. The
 * first test covers the searches while typing, and the group after it what happens once a
 * suggestion is pressed.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { CustomerAddress } from '@/config/customer';
import { type AddressSuggestion, addressAutocompleteSearch, addressLookupByPlaceId } from './addressLookup';
import { InputOnboardingAddress } from './InputOnboardingAddress';

jest.mock('./addressLookup');
const search = jest.mocked(addressAutocompleteSearch);
const lookUp = jest.mocked(addressLookupByPlaceId);

const nothing: CustomerAddress = { address1: null, address2: null, city: null, state: null, zip: null };
const found: CustomerAddress = {
  address1: '12 Harbour Lane',
  address2: null,
  city: 'Portsmouth',
  state: 'NH',
  zip: '03801',
};
/**
 * The text doubles as placeId, so suggestions in one list need different texts.
 */
const suggest = (primaryText: string): AddressSuggestion => ({
  addressInfo: { primaryText, secondaryText: null },
  description: null,
  placeId: primaryText,
});

const field = (label: string) => screen.getByLabelText(`${label} textfield.`);
const fields = ['Address Line 1', 'Address Line 2', 'City', 'State', 'Zip Code/Postal Code'];
const values = () => fields.map((label) => field(label).props.value);
const type = (label: string, text: string) => fireEvent.changeText(field(label), text);
/**
 * Moves the fake clock by a second, the least time between two searches, and lets pending promises
 * settle.
 */
const pause = () => act(() => jest.advanceTimersByTimeAsync(1000));
const save = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers();
  for (const mock of [search, lookUp]) mock.mockReset();
  // The form awaits a promise from saving, and the reset has just removed any earlier answer.
  save.mockReset().mockResolvedValue(undefined);
  await render(<InputOnboardingAddress address={nothing} customerToken="token" onSaveAddress={save} />, {
    wrapper: SafeAreaProviderCompat,
  });
});
afterEach(() => jest.useRealTimers());

test('suggests addresses for the latest search, at most one search a second', async () => {
  // Each search gets a promise that stays open. The functions collected here settle them one by
  // one, so the test can choose the order of the answers.
  const answers = [suggest('12 Harbour Lane'), suggest('120 Harbour Lane')].map((suggestion) => {
    const { promise, resolve } = Promise.withResolvers<AddressSuggestion[]>();
    search.mockReturnValueOnce(promise);
    return () => act(async () => resolve([suggestion]));
  });
  // Two characters are too few for a search, so '12' is missing from the calls below.
  await type('Address Line 1', '12');
  await pause();
  await type('Address Line 1', '12 H');
  // Comes within a second of '12 H', and is dropped rather than searched for later.
  await type('Address Line 1', '12 Ha');
  await pause();
  await type('Address Line 1', '120 H');
  expect(search.mock.calls).toEqual([
    ['12 H', 'token'],
    ['120 H', 'token'],
  ]);
  // The newer search is answered first. The answer to '12 H' then comes too late and must not
  // replace the list.
  await answers[1]?.();
  await answers[0]?.();
  expect(screen.getAllByText(/Harbour Lane/)).toEqual([screen.getByText('120 Harbour Lane')]);
});

describe('a chosen suggestion', () => {
  let answer: (address?: CustomerAddress) => Promise<void>;

  // The lookup stays open until a test calls answer, which leaves room to check or type something
  // in between.
  beforeEach(async () => {
    const { promise, resolve } = Promise.withResolvers<CustomerAddress | undefined>();
    lookUp.mockReturnValue(promise);
    answer = (address) => act(async () => resolve(address));
    search.mockResolvedValue([suggest('12 Harbour Lane')]);
    // Continuing with an empty form brings up the messages about required parts, which the first
    // test below expects to go once the address is filled in.
    await fireEvent.press(screen.getByText('Continue'));
    await type('Address Line 1', '12 H');
    await fireEvent.press(screen.getByText('12 Harbour Lane'));
  });

  test('fills the address, which can then be saved', async () => {
    expect(screen.getByText('City is required')).toBeOnTheScreen();
    await answer(found);
    expect(values()).toEqual(['12 Harbour Lane', '', 'Portsmouth', 'NH', '03801']);
    expect(screen.queryByText(/is required/)).toBeNull();
    await type('City', ' Dover ');
    await fireEvent.press(screen.getByText('Continue'));
    // The spaces around the city are gone, and address2 is still null, though its field shows ''.
    expect(save).toHaveBeenCalledWith({ ...found, city: 'Dover' });
  });

  // An address whose parts are all null is treated like no answer at all.
  test.each([undefined, nothing])('leaves what was typed when the lookup gives %p', async (address) => {
    await answer(address);
    expect(values()).toEqual(['12 H', '', '', '', '']);
    expect(screen.getByText(/This address could not be loaded/)).toBeOnTheScreen();
  });

  // One edit drops the whole answer, not just its city: the first line stays '12 H' and the zip
  // stays empty.
  test('doesn’t write over what is typed meanwhile', async () => {
    await type('City', 'Dover');
    await answer(found);
    expect(values()).toEqual(['12 H', '', 'Dover', '', '']);
  });
});
