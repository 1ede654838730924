/*
 * Runs tables of addresses through the validators: the first through both checks joined, the
 * second through each check alone, to show where they part.
 */
import { defaultValidation, oktaValidation, rfc822Validation } from './emailValidation';

test.each([
  ['ana.lee@mail.com', true],
  ['  ana.lee@mail.com\n', true],
  ["o'neil+home/2@mail.example.co", true],
  ['ana@mail.co', true],
  [`ana@mail.${'a'.repeat(20)}`, true],
  [`ana@mail.${'a'.repeat(21)}`, false],
  ['ana@mail.c', false],
  ['ana@mail', false],
  ['ana@mail..com', false],
  ['ana@.mail.com', false],
  ['.ana@mail.com', false],
  ['ana.@mail.com', false],
  ['ana..lee@mail.com', false],
  ['ana@lee@mail.com', false],
  ['ana lee@mail.com', false],
  ['"ana"@mail.com', false],
  ['aña@mail.com', false],
  ['@mail.com', false],
  ['', false],
])('%j is an e-mail address: %s', (email, valid) => {
  expect(defaultValidation(email)).toBe(valid);
});

test.each([
  ['"ana lee"@[10.0.0.1]', true],
  ['"ana\\"lee"@mail', true],
  ['名前@mail', true],
  ['"ana"lee"@mail', false],
  ['ana@[10.0.0.1', false],
  ['ana\u007f@mail', false],
])('RFC 822 takes %j: %s, which the identity provider refuses', (email, valid) => {
  expect(rfc822Validation(email)).toBe(valid);
  // Holds for every row, also for those that the pattern refuses.
  expect(oktaValidation(email)).toBe(false);
});
