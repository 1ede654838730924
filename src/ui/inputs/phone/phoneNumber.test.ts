/*
 * Checks phone number validation and sample numbers with two tenants that differ in key and
 * shortest length, so that each case shows which rule the tenant key selects.
 */
import { getPlaceholder, validatePhoneNumber } from './phoneNumber';

/**
 * Passing the tenant explicitly keeps the cases independent of the configured default.
 */
const home = { whiteLabelKey: 'home', minLineNumberLength: 10, maxLineNumberLength: 11 };
const celvani = { whiteLabelKey: 'cel_vani', minLineNumberLength: 9, maxLineNumberLength: 11 };

test.each([
  ['(201) 555 - 0123', true],
  ['+1 201 555 0123', true],
  ['201a555b0123', true],
  ['555 0123', false],
  ['120155501234', false],
  ['', false],
])('%j is a phone number: %s', (text, valid) => {
  expect(validatePhoneNumber(text, home)).toBe(valid);
});

// A leading plus demands eleven digits and its absence nine, so "+612 345 678" fails with nine,
// and the leading blank in " +34 612 345 678" makes its eleven digits too many.
test.each([
  ['612 345 678', true],
  ['612-345/678', true],
  ['+34 612 345 678', true],
  [' +34 612 345 678', false],
  ['34 612 345 678', false],
  ['+612 345 678', false],
  ['(612) 345 678', false],
  ['612 345 67', false],
])('%j is a phone number of the European carrier: %s', (text, valid) => {
  expect(validatePhoneNumber(text, celvani)).toBe(valid);
});

test('the sample number follows the country, or the European carrier', () => {
  expect(getPlaceholder('AU', home)).toMatch(/^\d{4} \d{3} \d{3}$/);
  expect(getPlaceholder('US', home)).toMatch(/^\(\d{3}\) \d{3} - \d{4}$/);
  expect(getPlaceholder('FR', home)).toBe(getPlaceholder(undefined, home));
  expect(getPlaceholder('US', celvani)).toMatch(/^\+34 \d{3} \d{3} \d{3}$/);
});
