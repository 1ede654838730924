/*
 * Checks that the maker is left out when the model already begins with it as a whole word.
 */
import { makeAndModel } from './makeAndModel';

test.each([
  ['Lumen', 'Lumen 5', 'Lumen 5'],
  ['Lumen', 'Lumenaire', 'Lumen Lumenaire'],
  ['Lumen', '5', 'Lumen 5'],
  ['Zorb', 'zorb', 'zorb'],
  [null, '5', '5'],
  ['Lumen', undefined, 'Lumen'],
])('%s and %s are called "%s"', (make, model, name) => {
  expect(makeAndModel({ make, model })).toBe(name);
});
