/** @jest-environment node */
import { requireInstall } from './access.ts';
import { makeRecords, type Server } from './context.ts';
import { graphqlServer } from './graphqlServer.ts';
import { jsonOf, restServer } from './restServer.ts';

const base = new URL('http://127.0.0.1/');

/**
 * Calls the server directly, with no listener in between. The REST server matches its routes
 * against `path`, not against the address, so both are built from the same text.
 */
function ask(server: Server, method: string, path: string, body?: string) {
  const address = new URL(`things/${path}`, base);
  const request = new Request(address, { method, body, headers: { 'content-type': 'application/json' } });
  const call = { request, path, address, base, authorization: null, operation: '', page: String };
  // Fresh records for each call: no install or state carries over from one case to the next.
  return server({ ...makeRecords('a key for tests'), ...call });
}

const things = restServer({
  'GET /mine': requireInstall,
  'PUT /lamps/:id': async (context, id) => ({ id, ...(await jsonOf(context)) }),
  'DELETE /lamps/:id': () => undefined,
});

// An undefined status means that the server answered null because no route fits: "lamps/a" has
// routes for PUT and DELETE but none for GET, and "lamps/a/b" has a segment too many. The 400s
// come from badInput, whose code has no entry in the table of statuses.
test.each([
  ['PUT', 'lamps/a%20b', '{"on":true}', 200, '{"id":"a b","on":true}'],
  ['PUT', 'lamps/a', '{', 400, 'Please send JSON.'],
  ['PUT', 'lamps/%', '{}', 400, 'malformed'],
  ['DELETE', 'lamps/a', undefined, 204, ''],
  ['GET', 'mine', undefined, 401, 'unauthorized'],
  ['HEAD', 'mine', undefined, 401, ''],
  ['GET', 'lamps/a', undefined, undefined, ''],
  ['DELETE', 'lamps/a/b', undefined, undefined, ''],
])('REST: %s %s with %s answers %s', async (method, path, body, status, text) => {
  const answer = await ask(things, method, path, body);
  expect([answer?.status, (await answer?.text()) ?? '']).toEqual([status, expect.stringContaining(text)]);
});

test('a GraphQL server answers below any path, and keeps its own faults to the log', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  // A plain Error, not a GraphQLError: maskError passes the latter on to the client, message and
  // all.
  const appInstall = () => Promise.reject(new Error('a secret'));
  // One resolver is enough here, since only checkResolvers insists on the others.
  const server = graphqlServer('backend/schema', [{ Query: { appInstall } }]);
  const answer = await ask(server, 'POST', 'spaces/7', '{"query":"{ appInstall { id } }"}');
  expect((await answer?.json())?.errors).toMatchObject([{ message: 'Something went wrong on our side.' }]);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('a secret'));
  log.mockRestore();
});
