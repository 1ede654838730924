/*
 * Pins down how keys are split into name and version: scoped names, digits within names,
 * pre-release suffixes and versions without digits.
 */
import { addToSectionLicenseList } from './addToSectionLicenseList';

const record = { licenses: 'MIT', repository: '', licenseUrl: '', parents: 'app' };

test.each([
  ['@scope/i18n3@4.3.2', 'scope/i18n3', '4.3.2'],
  ['com.squareup.okhttp3:okhttp@4.9.2', 'com.squareup.okhttp3:okhttp', '4.9.2'],
  ['early@6.0.0-alpha.3', 'early-alpha.3', '6.0.0'],
  ['d3@next', 'd3next', ''],
])('%s is %s in the version “%s”', (key, name, version) => {
  expect(addToSectionLicenseList({ [key]: record })).toMatchObject([{ name, version }]);
});
