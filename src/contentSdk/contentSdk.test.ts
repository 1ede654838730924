/*
 * Tests the content package through its public entry, so that requests pass through the API, the
 * gateways and the client together. The simulated servers have answers of their own; a test can
 * replace the answer to one named operation, hold it back, or look at what was sent. The client
 * and the preferred languages live in module variables, so both are put back before each test.
 */
import { readFileSync } from 'node:fs';
import { buildSchema, type GraphQLEnumType } from 'graphql';
import { CONTENT_SERVERS } from '@/config/environment';
import { sentInputs, servers } from '@/testing/app';
import { QuenbyContent } from './QuenbyContent';

const device = { brand: 'Orbelin', model: 'Nova 9' };
/**
 * A function, not a constant, because the instance is replaced between tests. Within a test,
 * repeated calls give the same one.
 */
const api = () => QuenbyContent.getInstance('local-content', 'local');
const errors = [{ message: 'One' }, { message: 'Two' }];

beforeEach(() => {
  QuenbyContent.reset();
  // A reset leaves the languages alone, so they are cleared separately.
  api().setPreferredLanguages([]);
});

describe('the one client', () => {
  test('keeps its first key, until the environment changes or it is reset', () => {
    // The client made before each test is for the local environment, so this call for production
    // builds a new one, with key "a".
    const first = QuenbyContent.getInstance('a');
    expect(QuenbyContent.getInstance('b', 'production')).toBe(first);
    expect(QuenbyContent.getInstance('')).toBe(first);
    const staging = QuenbyContent.getInstance('a', 'staging');
    expect(staging).not.toBe(first);
    QuenbyContent.reset();
    expect(QuenbyContent.getInstance('a', 'staging')).not.toBe(staging);
  });

  test('is refused without a key, and gives way to one that has it', async () => {
    // The client made before this test already has a key and would be kept, so it has to go first.
    QuenbyContent.reset();
    await expect(QuenbyContent.getInstance('', 'local').searchDevices('vista')).rejects.toThrow('401');
    expect(await api().searchDevices('vista')).toHaveLength(2);
  });

  // An unknown name means production, even one that every plain object inherits.
  test.each([
    ['staging', CONTENT_SERVERS.staging],
    ['toString', CONTENT_SERVERS.production],
  ])('for %s asks at %s', async (environment, url) => {
    servers.answer('DeviceSearchQuery', { data: { searchDevices: [] } });
    await QuenbyContent.getInstance('a', environment).searchDevices('x');
    expect(servers.sent('DeviceSearchQuery')[0]?.url.href).toBe(url);
  });
});

test('a search finds every kind of item, each with its own fields and the caller’s device', async () => {
  const router = { brand: 'Meshway', model: 'AX6000' };
  // The results for both devices are joined, since together they have to cover the eight kinds
  // listed below.
  const items = [
    ...(await api().searchContentItems({ query: 'e' }).for({ device })),
    ...(await api().searchContentItems({ query: 'e' }).for({ device: router })),
  ];
  const common = ['type', 'id', 'title', 'url', 'contentProvider', 'device'];
  // Keeps one entry per type, the last item's. The field names are compared as arrays, so their
  // order counts too.
  const ownFields = Object.fromEntries(
    items.map((item) => [item.type, Object.keys(item).filter((key) => !common.includes(key))]),
  );
  const topical = ['cosmeticUrl', 'subCategory', 'isTrending'];
  expect(ownFields).toEqual({
    KorvelHowToContentItem: ['subCategory', 'relatedContentItems'],
    KorvelTroubleshootingContentItem: ['relatedContentItems'],
    LinkedHowToContentItem: topical,
    LinkedTroubleshootingContentItem: ['cosmeticUrl'],
    LinkedLifestyleContentItem: topical,
    LinkedManualContentItem: ['cosmeticUrl', 'subCategory'],
    LinkedVideoContentItem: topical,
    LinkedTutorialContentItem: [],
  });
  // Kinds without a sub-category are passed over; where there is one, it must have been
  // recognised.
  expect(items.filter((item) => 'subCategory' in item && item.subCategory === 'UNKNOWN')).toEqual([]);
  // Checks identity, not equality: the item carries the very object that the caller passed.
  expect(items[0]?.device).toBe(device);
});

test('unknown kinds and gaps are left out, unknown sub-categories are "UNKNOWN", and a list wins over errors', async () => {
  const video = { __typename: 'LinkedVideoContentItem', id: '1', title: 'Zoom', url: 'https://v.example' };
  // "constructor" is inherited by plain objects, so a careless lookup would take it for a known
  // topic.
  const topics = ['FAQ', 'ORIGAMI', 'constructor', null];
  // The first three entries are dropped, for an unknown kind, a gap and a missing title. Of seven,
  // the four with a topic remain.
  const list = [
    { ...video, __typename: 'Podcast' },
    null,
    { ...video, title: null },
    ...topics.map((subCategory) => ({ ...video, subCategory })),
  ];
  servers.answer('LinkedVideoContentItemsQuery', { data: { linkedVideoContentItems: list }, errors });
  expect(await api().videoContentItems().for({ device })).toMatchObject(
    ['FAQ', 'UNKNOWN', 'UNKNOWN', 'UNKNOWN'].map((subCategory) => ({ subCategory })),
  );
});

// Covers the three ways to a message: errors joined by commas, an empty list of errors, and none
// at all.
test.each([
  [{ data: { howToContentItems: null }, errors }, 'One,Two'],
  [{ errors: [] }, ''],
  [{ data: {} }, 'An unknown error occurred'],
])('the answer %j fails with %j', async (answer, message) => {
  servers.answer('HowToContentItemsQuery', answer);
  await expect(api().howToContentItems().for({ device })).rejects.toMatchObject({ message });
});

test('what is absent isn’t sent, linked lists send no platform, and nothing is cached', async () => {
  // One prepared call is used three times. The two identical uses must leave two requests, which a
  // cache would have merged.
  const howTo = api().howToContentItems();
  await howTo.for({ device });
  await howTo.for({ device });
  await howTo.for({ device, platform: 'IOS' });
  await api().lifestyleContentItems().for({ device, platform: 'IOS' });
  expect(sentInputs('HowToContentItemsQuery')).toEqual([
    { device },
    { device },
    { device, platformType: 'IOS' },
  ]);
  expect(sentInputs('LinkedLifestyleContentItemsQuery')).toEqual([{ device }]);
});

test('languages outlast a reset, and related guides are asked for in those of their parent', async () => {
  api().setPreferredLanguages(['en-US', 'fr-CA']);
  QuenbyContent.reset();
  const [guide] = await api().howToContentItems().for({ device });
  // Cleared between the guide and its related guides: the later request must still carry the
  // guide's languages, and the one for manuals none.
  api().setPreferredLanguages([]);
  // Only this kind has the method called here. With another kind first, the empty list makes the
  // check below fail.
  const related = guide?.type === 'KorvelHowToContentItem' ? await guide.relatedContentItems() : [];
  await api().manualContentItems().for({ device });
  expect(related.map(({ id }) => id)).toEqual(['back-up', 'screen-lock']);
  const languageOf = (operation: string) => servers.sent(operation)[0]?.headers.get('accept-language');
  expect(languageOf('RelatedKorvelHowToContentItemsQuery')).toBe('en-US,fr-CA');
  expect(languageOf('LinkedManualContentItemsQuery')).toBeNull();
});

test('a troubleshooting guide leads to others of its kind, for the same device', async () => {
  const [guide] = await api().troubleshootingContentItems().for({ device });
  const related = guide?.type === 'KorvelTroubleshootingContentItem' ? await guide.relatedContentItems() : [];
  expect(related[0]).toMatchObject({ type: 'KorvelTroubleshootingContentItem', device });
  expect(related.map(({ id }) => id)).not.toContain(guide?.id);
});

test('no tutorial is null, and a failed one is a failure', async () => {
  // The model name chooses the outcome: a tutorial, none, or an error.
  const tutorialOf = (model: string) =>
    api()
      .tutorialContentItem()
      .for({ device: { ...device, model, os: { version: '16' } } });
  expect(await tutorialOf('Nova 9')).toMatchObject({ type: 'LinkedTutorialContentItem' });
  expect(await tutorialOf('Toaster')).toBeNull();
  await expect(tutorialOf('Test Tutorial Fails')).rejects.toThrow('not available');
});

test('the device search keeps type 0, drops unknown types, and lets errors win over its list', async () => {
  // Type 0 is falsy, so a filter that tests for truth would lose this device.
  expect(await api().searchDevices('frost')).toEqual([
    { brand: 'Borealis', model: 'Frost 400', type: 0, displayName: 'Borealis Frost 400' },
  ]);
  const device = { brand: 'Meshway', model: 'Go' };
  // "KITE" is no device type. "31" is here because a numeric TypeScript enum also has its numbers
  // as keys, which mustn't pass for names.
  const found = ['KITE', '31', 'HOTSPOT'].map((type) => ({ ...device, type }));
  // The added entry has a known type but no brand or model, so it is dropped too.
  const data = { searchDevices: [...found, { type: 'HOTSPOT' }] };
  servers.answer('DeviceSearchQuery', { data });
  expect(await api().searchDevices('x')).toEqual([{ ...device, type: 58, displayName: 'Meshway Go' }]);
  // The same list now fails because errors came with it, whereas the video list above was kept
  // despite its errors.
  servers.answer('DeviceSearchQuery', { data, errors });
  await expect(api().searchDevices('x')).rejects.toThrow('One,Two');
});

test('reasons are added to a rating that the server knows, and to no other', async () => {
  const feedback = await api().express('NEGATIVE').toward({ contentItemId: 'wet', device });
  const addition = api().add({ categories: ['OUTDATED'], comments: '' });
  // The same addition is used twice, and only the id differs, so it is the id that the server
  // refuses.
  await addition.to(feedback);
  await expect(addition.to({ ...feedback, id: 'guessed' })).rejects.toThrow('no such feedback');
});

test('a request needs a category, and names its user only when there is one', async () => {
  await expect(api().request({ categories: [] }).for(device)).rejects.toThrow(
    'At least one category must be provided',
  );
  const user = { id: '', name: '', email: '', phone: '2025550143' };
  const categories: QuenbyContent.ContentRequestCategory[] = ['HOW_TO', 'OTHER'];
  expect(await api().request({ categories }).for(device)).toHaveLength(2);
  await api().request({ categories, comments: 'More' }).by(user).for(device);
  // The refused request is missing here, so it was turned down before anything was sent. The other
  // two show that absent comments and an absent user leave no field behind.
  expect(sentInputs('RequestContentMutation')).toEqual([
    { categories, device },
    { categories, device, comments: 'More', user },
  ]);
});

test('every enumeration has the members of its twin in the server’s schema', () => {
  const schema = buildSchema(readFileSync('backend/content/enumerations.graphql', 'utf8'));
  // Only these two have another name in the schema; the others are looked up by their own.
  const twins: Record<string, string> = {
    Platform: 'PlatformType',
    ContentRequestCategory: 'RequestContentCategory',
  };
  // The enumerations are the only objects among the exports: the rest are functions, or types,
  // which don't exist at run time.
  const enumerations = Object.entries(QuenbyContent).filter(([, value]) => typeof value === 'object');
  // Guards against a loop that checks too little, and has to change when an enumeration is added
  // or removed.
  expect(enumerations).toHaveLength(10);
  for (const [name, members] of enumerations) {
    const twin = (schema.getType(twins[name] ?? name) as GraphQLEnumType).getValues();
    // Drops the numeric keys that a numeric enum has beside its names.
    const names = Object.keys(members).filter((key) => !/^\d/.test(key));
    // As sets, the names may come in another order, but one missing on either side fails.
    expect(new Set(names)).toEqual(new Set(twin.map((member) => member.name)));
  }
});

test('a server that never answers is given up', async () => {
  servers.hold('DeviceSearchQuery');
  // Has to come before the call, so that the timer of the time limit is a fake one.
  jest.useFakeTimers();
  const failed = jest.fn();
  // Not awaited, because the promise can't settle until the fake clock moves.
  api().searchDevices('vista').catch(failed);
  // Exactly the client's time limit. The async form also lets promise callbacks run, without which
  // the rejection wouldn't have arrived yet.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(failed).toHaveBeenCalledWith(new Error('The content server is silent'));
});
