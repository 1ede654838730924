/*
 * Checks the password rules on characters, the search for parts of an e-mail address, and the
 * verdict that joins both.
 */
import { allValid, noEmailParts, validatePassword } from './passwordRules';

// The reasons are compared in order, which is that of `characterRules`. "ÄBCDEF1!" passes the
// uppercase rule through its B to F, not through "Ä".
test.each([
  ['Abcdef1!', []],
  ['Abcdef1?', []],
  ['Abcdef1(', []],
  ['Abcdef1-', ['special']],
  ['Abcde1!', ['length']],
  ['ABCDEF1!', ['lower']],
  ['abcdef1!', ['upper']],
  ['Abcdefg!', ['num']],
  ['ÄBCDEF1!', ['lower']],
  ['', ['length', 'lower', 'num', 'special', 'upper']],
])('the password %j breaks %j', (password, reasons) => {
  expect(validatePassword(password)).toEqual({ valid: reasons.length === 0, reasons });
});

// "lee" and "com" are too short to count, "ann.lee" is found as a whole side of the address, and
// "anna2019" isn't split before its digits.
test.each([
  ['anna.lee@mail.com', 'xANNAx1!', false],
  ['anna.lee@mail.com', 'xLEEx12!', true],
  ['anna.lee@mail.com', 'xMailx1!', false],
  ['anna.lee@mail.com', 'xcomx12!', true],
  ['ann.lee@fox.com', 'xann.leex1!', false],
  ['ann.lee@fox.com', 'xfox.comx1!', false],
  ['ann.lee@fox.com', 'xannleex1!', true],
  ['anna2019@fox.com', 'xannax12!', true],
  ['anna2019@fox.com', 'xAnna2019!', false],
  ['a-b_c,d#e@fox.com', 'xb_c,d#ex', false],
])('with the address %j the password %j holds no part of it: %s', (email, password, holdsNone) => {
  expect(noEmailParts(email, password)).toBe(holdsNone);
  expect(validatePassword(password, email).reasons.includes('username')).toBe(!holdsNone);
});

test('a password passes only beside an e-mail address that it holds no part of', () => {
  const password = 'Secret12!';
  expect(allValid(password)).toBe(false);
  expect(allValid(password, { 0: { value: 'anna' } })).toBe(false);
  // The empty first field is passed over, and neither "anna" nor "mail" occurs in the password.
  expect(allValid(password, { 0: {}, 1: { value: 'anna@mail.com' } })).toBe(true);
  expect(allValid(password, { 0: { value: 'secret@mail.com' } })).toBe(false);
});
