/*
 * Sends requests straight to the whole handler, with no network between, and checks who may reach
 * what in the inventory and the catalogue. `signIn` gets tokens through the phone helper and then
 * creates the inventory, so a test can query its devices at once. `ask` reduces a GraphQL answer
 * to one value, which lets the tests compare refusals and results alike.
 */
import { makeHandler } from '../handler.ts';
import { makePhone } from '../testPhone.ts';

let handler: ReturnType<typeof makeHandler>;
beforeEach(() => {
  handler = makeHandler('a key for tests');
});
// One test fakes the clock; without this step, the tests after it would run on the fake one too.
afterEach(() => jest.useRealTimers());

const get = (path: string, headers = {}) => handler(new Request(`http://127.0.0.1${path}`, { headers }));

/**
 * Gives the message of the first error, or else the value of the first field in `data`. A query
 * should therefore ask for one top-level field: a second one would be dropped unseen.
 */
async function ask(token: string, query: string) {
  const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}` };
  const body = JSON.stringify({ query });
  const request = new Request('http://127.0.0.1/inventory/graphql', { method: 'POST', headers, body });
  const { data, errors } = await (await handler(request)).json();
  return errors ? errors[0].message : Object.values(data)[0];
}

/**
 * Each account signs up with the same policy number, so inventories of two accounts differ in
 * owner and id but not in their policy.
 */
async function signIn(name: string) {
  const tokens = await makePhone(handler).signInAtProvider(`QB__${name}@example.com`, 'Rainy-Day7!');
  const input =
    '{ dealerCode: "QH01", policyCertificateNumber: "QH-771203", program: { appBrandingKey: "zqh" } }';
  const { id } = await ask(tokens.access_token, `mutation { createOrGetInventory(input: ${input}) { id } }`);
  return { ...tokens, inventoryId: id, ask: (query: string) => ask(tokens.access_token, query) };
}

test('an account reaches nothing of another one', async () => {
  const [hana, cora] = [await signIn('hana'), await signIn('cora')];
  const list = (inventoryId: number) => `{ devices(input: { inventoryId: ${inventoryId} }) { id nickName } }`;
  const before = await hana.ask(list(hana.inventoryId));
  // Takes the first of Hana's seeded devices as the target for the queries that need the id of a
  // device.
  const [{ id }] = before;
  const inHers = `inventoryId: ${hana.inventoryId}`;

  // Each query carries Cora's token but points at something of Hana's. The update names Cora's own
  // inventory together with Hana's device, so there the inventory is found and the device must be
  // what fails.
  for (const query of [
    list(hana.inventoryId),
    `{ deviceTypes(input: { ${inHers} }) { id } }`,
    `{ deviceReceipt(input: { id: ${id} }) { extension } }`,
    `mutation { createDevice(input: { ${inHers}, nickName: "Mine" }) { id } }`,
    `mutation { updateDevice(input: { id: ${id}, inventoryId: ${cora.inventoryId}, nickName: "Mine" }) { id } }`,
    `mutation { deleteDevice(input: { id: ${id} }) { id } }`,
    `mutation { uploadDeviceReceipt(input: { id: ${id}, image: "AAAA", extension: "png" }) { id } }`,
    `mutation { sendInAppDiagnosticInvite(input: { ${inHers}, lineNumber: "2025550100" }) { id } }`,
  ]) {
    expect(await cora.ask(query)).toMatch(/^There is no such/);
  }
  // The same list as before shows that the refused mutations renamed, added and deleted nothing.
  expect(await hana.ask(list(hana.inventoryId))).toEqual(before);
  const summary = await get('/inventory/contracts/QH-771203/deviceSummary', {
    authorization: `Bearer ${cora.access_token}`,
  });
  // The summary is not refused, because Cora has an inventory for the same policy number. Hers has
  // no first devices, so a count above zero would mean that Hana's devices were counted.
  expect(await summary.json()).toEqual({ deviceCount: 0, deviceValue: 0 });
});

test('only a current access token of the identity provider counts', async () => {
  const { access_token, id_token, refresh_token } = await signIn('hurried');
  const statusWith = async (token: string) =>
    (await get('/inventory/categories', { authorization: `Bearer ${token}` })).status;
  expect(await Promise.all([access_token, id_token, refresh_token, 'x'].map(statusWith))).toEqual([
    200, 401, 401, 401,
  ]);
  // Moves the clock four seconds ahead instead of waiting for the token to expire. `advanceTimers`
  // keeps the faked clock running with real time, so that asynchronous work which waits for a
  // timer still goes on.
  jest.useFakeTimers({ now: Date.now() + 4000, advanceTimers: true });
  expect(await statusWith(access_token)).toBe(401);
});

test('a receipt can be neither replaced nor too large', async () => {
  const hana = await signIn('hana');
  const [{ id }] = await hana.ask(`{ devices(input: { inventoryId: ${hana.inventoryId} }) { id } }`);
  const upload = (image: string) =>
    hana.ask(
      `mutation { uploadDeviceReceipt(input: { id: ${id}, image: "${image}", extension: "png" }) { hasReceipt } }`,
    );
  // 8,000,000 characters of Base64 hold 6,000,000 bytes, which is exactly the limit and already
  // refused. The next upload succeeds only because this one stored nothing.
  expect(await upload('A'.repeat(8_000_000))).toBe('The file is too large.');
  expect(await upload('AAAA')).toEqual({ hasReceipt: true });
  expect(await upload('BBBB')).toBe('This device has its receipt already.');
});

test('the catalogue needs its key', async () => {
  expect((await get('/catalog?search=aurel*')).status).toBe(401);
  const found = await get('/catalog?search=aur*&$top=2', { 'Ocp-Apim-Subscription-Key': 'local-catalog' });
  expect((await found.json()).value).toHaveLength(2);
});
