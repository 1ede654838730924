/*
 * Pins down the grouping, the parsing and the check sum of an IMEI with tables of input and
 * result.
 */
import { defaultValidation, formatImei, luhnAlgorithm, parseImei } from './imei';

test.each([
  ['', ''],
  ['1', '1'],
  ['123', '12 3'],
  ['12345678', '12 345678'],
  ['490154203237518', '49 015420 323751 8'],
  ['4901542032375189', '49 015420 323751 8'],
])('the IMEI digits %j show as %j', (digits, shown) => {
  expect(formatImei(digits)).toBe(shown);
  // Parsing undoes the grouping, except that a 16th digit is already lost in the shown text.
  expect(parseImei(shown)).toBe(digits.slice(0, 15));
});

test.each([
  ['490154203237518', true],
  ['490154203237519', false],
  ['49015420323751', false],
  ['4901542032375180', false],
  ['49 015420 323751 8', false],
  ['', false],
])('%j is an IMEI: %s', (imei, valid) => {
  expect(defaultValidation(imei)).toBe(valid);
});

// [5, 9] holds because 5 doubles to 10, counts as 1 and gives 10 with the 9; [8, 1] gives 7 + 1 =
// 8.
test.each([
  [[0], false],
  [[], false],
  [[0, 0], true],
  [[1, 8], true],
  [[5, 9], true],
  [[8, 1], false],
])('the check sum of %j holds: %s', (digits, valid) => {
  expect(luhnAlgorithm(digits)).toBe(valid);
});
