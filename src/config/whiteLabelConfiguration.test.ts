/*
 * Checks that the build's key picks the right tenant record, that bad keys fail with a clear
 * message, and that the table of tenants keeps its rules. The record is computed while its module
 * loads, so the helper loads that module afresh for each key.
 */
import { configurations } from './configurations';
import { checkTenantKey, UnknownTenantError } from './tenantKey';

const configurationOf = (whitelabel: string | undefined) => {
  let configuration: typeof import('./whiteLabelConfiguration') | undefined;
  jest.isolateModules(() => {
    // Unlike jest.mock, doMock isn't hoisted, so it can use the argument; it must run before the
    // require below.
    jest.doMock('./nativeTenantValues', () => ({ whitelabel }));
    configuration = require('./whiteLabelConfiguration');
  });
  return configuration?.whiteLabelConfiguration;
};

test('the build’s key selects the record', () => {
  expect(configurationOf('qb3')).toMatchObject({ whiteLabelKey: 'quenby', tabs: 'qb-like' });
  expect(configurationOf('tolvend')).toMatchObject({
    whiteLabelShortName: 'skelvo+',
    gdprConfiguration: { enabled: true },
    minLineNumberLength: 9,
    maxLineNumberLength: 11,
  });
});

test.each([
  ['quenby', 'There is no tenant "quenby".'],
  ['constructor', 'There is no tenant "constructor".'],
  ['', 'This build names no tenant.'],
  [undefined, 'This build names no tenant.'],
])('the key %j ends in a message that names it', (key, message) => {
  expect(() => checkTenantKey(key)).toThrow(UnknownTenantError);
  // Matched by message, since the isolated registry loads its own copy of the error class, which a
  // class check wouldn't recognise.
  expect(() => configurationOf(key)).toThrow(message);
});

test('no two tenants share a link scheme, and every one starts with the carrier "default"', () => {
  const records = Object.values(configurations);
  expect(new Set(records.map((record) => record.deepLinkSchema)).size).toBe(records.length);
  for (const { carriers } of records) expect(Object.keys(carriers)[0]).toBe('default');
});
