/*
 * Checks the library through the servers that makePhone sets up: that article pages open and link
 * to existing articles, that guides differ by platform, and that the trending pictures are served
 * while files outside their folder are not.
 */
import { makePhone } from '../testPhone.ts';
import { addressOf } from './items.ts';
import { entriesOf, findEntry, sections, shelves } from './library/shelves.ts';

const { get } = makePhone();
/**
 * get takes a path, so the origin that addressOf needs for a full address is cut off again.
 */
const pathOf = (address: string) => address.replace('http://127.0.0.1', '');

test('every article has a page, and leads only to articles that exist', async () => {
  // The shelf called large stays out of the check.
  const { large: _, ...written } = shelves;
  const entries = Object.values(written).flatMap((shelf) =>
    sections.flatMap((section) => entriesOf(shelf, section)),
  );
  for (const entry of entries) {
    const text = await (await get(pathOf(addressOf(entry, new URL('http://127.0.0.1'))))).text();
    expect(text).toMatch(entry.section === 'manuals' ? /^%PDF/ : /^<!doctype/);
    // This holds for manuals too, so their PDF has to carry the title as readable, uncompressed
    // text.
    expect(text).toContain(entry.article.title);
    // Collects the keys that lead nowhere, so a failure names them.
    expect(entry.article.related?.filter((key) => !findEntry(key)) ?? []).toEqual([]);
  }
});

test('a guide tells the steps of the reader’s system', async () => {
  expect(await (await get('/content/pages/frozen?platform=IOS')).text()).toContain('side button');
  expect(await (await get('/content/pages/frozen?platform=ANDROID')).text()).not.toContain('side button');
});

test('the index names enough pictures, and nothing beside them is served', async () => {
  const folder = '/assets/yvk/content/trending';
  const names: string[] = await (await get(`${folder}/index.json`)).json();
  expect(names.length).toBeGreaterThanOrEqual(6);
  for (const name of names)
    expect((await get(`${folder}/${name}`)).headers.get('content-type')).toBe('image/png');
  // The slash is encoded because a URL parser would otherwise resolve the two dots before the
  // request is sent.
  expect((await get(`${folder}/..%2Fserver.ts`)).status).toBe(404);
});
