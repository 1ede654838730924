/*
 * Lists names with what is typed and the result: case counts and marks don't, "Caf" passes for
 * "Café" as é is dropped, but "客厅电视" has to be typed in full.
 */
import { isNameConfirmed } from './isNameConfirmed';

test.each([
  ["Ana's Kitchen-TV", "Ana's Kitchen-TV", true],
  ["Ana's Kitchen-TV", 'Anas KitchenTV', true],
  ["Ana's Kitchen-TV", 'anas kitchentv', false],
  ["Ana's Kitchen-TV", '', false],
  ['Café', 'Caf', true],
  ['客厅电视', '', false],
  ['客厅电视', '客厅', false],
  ['客厅电视', '客厅电视', true],
  ['Телефон', 'Телефон ', true],
  ['...', '', true],
  ['', '', true],
])('the name %j is confirmed by %j: %s', (name, typed, confirmed) => {
  expect(isNameConfirmed(typed, name)).toBe(confirmed);
});
