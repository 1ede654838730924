/*
 * Sends requests through the whole handler to check that speed check runs and scans count only in
 * the report of the install they belong to. Each test calls `setUp` for its own handler and two
 * registered installs.
 */
import { makeHandler } from '../handler.ts';
import { makePhone } from '../testPhone.ts';

async function setUp() {
  const handler = makeHandler('a key for tests');
  const phone = makePhone(handler);
  // Carries two separate credentials: `token` for the speed check and `authorization` for the
  // install.
  const post = (path: string, body: object, token = '', authorization = '') =>
    handler(
      new Request(`http://127.0.0.1/${path}`, {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'x-speed-check-authorization': token, authorization },
        body: JSON.stringify(body),
      }),
    );
  // With a good `known` token of the same install the server returns that token; otherwise it
  // issues a new one.
  const tokenFor = async (installId: string, known?: string): Promise<string> =>
    (await (await post('speed-check/token', { installId }, known)).json()).token;
  return {
    phone,
    post,
    tokenFor,
    own: await phone.register('2025550143'),
    other: await phone.register('2025550144'),
  };
}

test('runs are told only to their install, and only with their token', async () => {
  const { post, tokenFor, own, other } = await setUp();
  const { id } = own.result.appInstall;
  const token = await tokenFor(id);
  await post('speed-check/runs', { mbps: 30, connection: 'wifi' }, token);
  await post('speed-check/runs', { mbps: 53, connection: 'mobile' }, token);
  expect((await post('speed-check/runs', { mbps: 1, connection: 'wifi' }, 'forged')).status).toBe(401);

  const query = '{ speedCheckProtectionReport(input: {}) { report { avgSpeed numberOfRunsOnMobile } } }';
  // Returns the error code or the report, so one helper covers refusals and figures.
  const report = async (...headers: [string, string]) => {
    const { data, errors } = await (await post('graphql', { query }, ...headers)).json();
    return errors?.[0].extensions.code ?? data.speedCheckProtectionReport.report;
  };
  const none = { avgSpeed: null, numberOfRunsOnMobile: 0 };
  // Renewing a good token keeps its runs: (30 + 53) / 2 is 41.5, with one run on mobile.
  expect(await report(await tokenFor(id, token), own.install)).toEqual({
    avgSpeed: 41.5,
    numberOfRunsOnMobile: 1,
  });
  // The token names the first install, so the second is refused even with it.
  expect(await report(token, other.install)).toBe('forbidden');
  expect(await report('', own.install)).toEqual(none);
  // A new token for the same install starts without runs.
  expect(await report(await tokenFor(id), own.install)).toEqual(none);
});

test('the report counts an install’s own scans of the past 30 days', async () => {
  const { phone, own, other } = await setUp();
  // Days 1 and 29 count and 31 doesn't, hence 10 + 10 = 20.
  const protectionReports = [1, 29, 31].map((days) => ({
    itemsScannedCount: 10,
    maliciousItemsCount: 1,
    scannedAtInMs: String(Date.now() - days * 86_400_000),
    scannableType: 'APPS',
  }));
  await phone.change('createProtectionReportBulk', { protectionReports }, 'success', own.install);
  const query = '{ protectionReport(input: { scannableTypes: [APPS] }) { reports { itemsScannedCount } } }';
  const scanned = async (install: string) =>
    (await phone.ask(query, {}, install)).data.protectionReport.reports[0].itemsScannedCount;
  expect([await scanned(own.install), await scanned(other.install)]).toEqual([20, 0]);
});
