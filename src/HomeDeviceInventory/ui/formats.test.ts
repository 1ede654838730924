import { formatDate, formatPhoneNumber } from './formats';

test.each([
  ['202.555 01-05', '(202) 555-0105'],
  [2025550105, '(202) 555-0105'],
  ['+1 202 555 0105', '+1 202 555 0105'],
  ['202555010', '202555010'],
  ['', 'N/A'],
  [null, 'N/A'],
])('the phone number %p reads %p', (number, text) => expect(formatPhoneNumber(number)).toBe(text));

test.each([
  [new Date(2023, 6, 4), '07/04/23'],
  [new Date(2000, 0, 1), '01/01/00'],
  [new Date('never'), 'N/A'],
])('the date %p reads %p', (date, text) => expect(formatDate(date)).toBe(text));
