// @tenant home
import { useState } from 'react';
import { drawHook, pass, servers, settled } from '@/testing/app';
import { useContractInfo } from '../useContractInfo';
import { useContentSearch } from './useContentSearch';

/**
 * Keeps the term and its search in one hook, so that a test can type through `setTerm` and read
 * the state that results.
 */
function useSearchField() {
  useContractInfo();
  const [term, setTerm] = useState('');
  return { setTerm, found: useContentSearch(term) };
}

async function openSearch(carrier = 'qb_home_plus_mobile') {
  const { result } = await drawHook(useSearchField, { carrier, account: 'hana@example.com' });
  // Fake timers start only after the hook is drawn. From here on time moves by `pass`.
  jest.useFakeTimers();
  return {
    found: () => result.current.found,
    // The default pause equals the wait in `useContentSearch`, so the request for the term is just
    // due when this returns.
    async type(term: string, pause = 500) {
      await settled(() => result.current.setTerm(term));
      await pass(pause);
    },
  };
}

const ess = { catalogSource: 'ESS' };

// Fields left out of a row are not compared, but the number of devices is. An undefined
// `modelIdentifier` stands for merged variants, `type: 0` shows that a zero id survives the
// lookup, and "&", "+" and "#" would break the query if they went unencoded.
test.each([
  ['Frost', [{ ...ess, brand: 'Borealis', model: 'Frost 400', modelIdentifier: 'BF400', type: 0 }]],
  [
    'Vista 65',
    [{ displayName: 'Aurel Vista 65 Smart TV', deviceTypeCode: 'SMTV', modelIdentifier: undefined }],
  ],
  [
    'Hearthly P',
    [{ deviceTypeCode: 'HOSE' }, { model: 'Pet Feeder', deviceTypeCode: undefined, type: undefined }],
  ],
  ['& Song+', [{ model: 'Song+' }]],
  ['#1', [{ model: 'Quiet #1' }]],
  ['nothing like it', []],
])('the catalogue is searched for “%s”', async (term, devices) => {
  const search = await openSearch();
  await search.type(term);
  expect(search.found()).toMatchObject({ state: 'loaded', devices });
});

test('one request follows the last key, and none a cleared field', async () => {
  const search = await openSearch();
  // Each term stands for 400 ms, less than the wait of 500, so the next one cancels it. The last
  // needs the 100 ms below to be sent.
  for (const term of ['A', 'Au', '', 'Aur']) await search.type(term, 400);
  expect(servers.sent('/catalog')).toEqual([]);
  await pass(100);
  expect(servers.sent('/catalog').map(({ url }) => url.searchParams.get('search'))).toEqual(['Aur*']);
});

test.each([
  ['Frost', { devices: [{ brand: 'Borealis' }] }],
  ['', { state: 'empty' }],
])('a late answer doesn’t replace what “%s” has found', async (term, found) => {
  const search = await openSearch();
  // The full pause lets this request go out, so its answer is still pending when the term changes;
  // the 3000 ms that follow give it time to arrive late.
  await search.type('slow Aurel');
  await search.type(term, 3000);
  expect(search.found()).toMatchObject(found);
});

test('a search that fails finds nothing, and never says that nothing matches', async () => {
  const search = await openSearch();
  await search.type('outage');
  expect(search.found()).toMatchObject({ state: 'failed' });
});

test('a plan without the catalogue searches the content service', async () => {
  const search = await openSearch('kovrith');
  await search.type('a');
  // Shows that the plan decides the service: the catalogue must not be asked even once.
  expect(servers.sent('/catalog')).toEqual([]);
  expect(search.found()).toEqual({
    state: 'loaded',
    devices: expect.arrayContaining([
      expect.objectContaining({ catalogSource: 'YVK', type: expect.any(Number) }),
    ]),
  });
});
