/*
 * Tests the search hook alone, without a screen: when it asks the server, which state it returns
 * and which events it reports. Each test draws the hook, enters texts with a pause of fake time
 * after them, and then looks at the state, the queries or the events.
 */
import { drawHook, pass, servers, settled, tracked } from '@/testing/app';
import { useContentApi } from '../contentApi';
import { useContentSearch } from './useContentSearch';

type Search = Parameters<typeof useContentSearch>[0];

async function openSearch(searchFilter?: Search['searchFilter'], features = {}) {
  // The hook reads this variable on each render, so enter changes it and then draws again.
  let searchTerm = '';
  const { result, rerender } = await drawHook(
    () =>
      useContentSearch({
        searchTerm,
        searchFilter,
        device: { brand: 'Orbelin', model: 'Nova 9' },
        platform: 'ios',
        api: useContentApi(),
      }),
    { registered: true, features },
  );
  jest.useFakeTimers();
  async function enter(text: string, pause: number) {
    searchTerm = text;
    await rerender(undefined);
    await pass(pause);
    return result.current;
  }
  return { result, enter };
}

const queries = () =>
  servers
    .sent('SearchContentItemsQuery')
    .map(({ variables }) => (variables as { input: { query: string } }).input.query);

test('one search follows each pause in typing, from three letters on', async () => {
  const { enter } = await openSearch();
  // Trimmed, this is two letters, one too few.
  expect(await enter(' we ', 1500)).toEqual({ type: 'Failure', reason: 'BELOW_MINIMUM_SEARCH_QUERY_LENGTH' });
  // The second text restarts the wait of 1000: after 800 it is still going, and after 300 more the
  // search has been answered.
  await enter('wat', 800);
  expect(await enter('Water', 800)).toEqual({ type: 'InProgress' });
  const found = await enter('Water', 300);
  expect(found).toMatchObject({ type: 'Success', contentSearchResults: [{ id: 'wet' }, { id: 'cracked' }] });
  // Case and outer spaces do not count, so this is the same edit and the very same state object
  // comes back.
  expect(await enter('WATER ', 1500)).toBe(found);
  expect(queries()).toEqual(['water']);
  expect(tracked('Content search completed')).toMatchObject([
    { extras: { 'Search query': 'water', 'Total items': 2, 'Contains kestavo content': true } },
  ]);

  // Changed and changed back within the wait: "waters" is never sent, but "water" is asked a
  // second time.
  await enter('waters', 100);
  expect(await enter('water', 100)).toEqual({ type: 'InProgress' });
  await pass(1000);
  expect(queries()).toEqual(['water', 'water']);
});

test('a late answer to an earlier text is dropped', async () => {
  const { enter, result } = await openSearch();
  // The answer to "water" is held back until the text has changed, and then let go.
  const release = servers.hold('SearchContentItemsQuery');
  await enter('water', 1100);
  await enter('battery', 0);
  await settled(release);
  expect(result.current).toEqual({ type: 'InProgress' });
});

test('a filter narrows the search and is reported, but not with a failure', async () => {
  const { enter } = await openSearch({ korvelHowToContentItemSubCategory: 'CONNECTIVITY' });
  const device = { 'Content device brand': 'Orbelin', 'Content device model': 'Nova 9' };
  await enter('wifi', 1100);
  expect(tracked('Content search completed')[0]?.extras).toEqual({
    'Search query': 'wifi',
    'Search filter': 'CONNECTIVITY',
    'Total items': 1,
    ...device,
    'Kestavo content': true,
  });
  // The message is put through JSON.stringify, so the quotes are part of the reason.
  const reason = '"The content library is not available."';
  expect(await enter('outage', 1100)).toMatchObject({ type: 'Failure', reason });
  expect(tracked('Content search failed')[0]?.extras).toEqual({
    'Search query': 'outage',
    Reason: reason,
    ...device,
  });
});

test('features without a content client end the wait', async () => {
  const { enter } = await openSearch(undefined, { contentFeature: { enabled: false } });
  // No pause is needed, because this state is decided during the render.
  expect(await enter('water', 0)).toEqual({ type: 'Failure', reason: 'NO_CONTENT_CLIENT' });
});
