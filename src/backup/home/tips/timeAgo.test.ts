/*
 * Checks three languages that have a locale, and Dutch, which falls back to English.
 */
import { timeAgo } from './timeAgo';

test.each([
  ['en', '3 days ago'],
  ['de', 'vor 3 Tagen'],
  ['pt', 'há 3 dias'],
  ['nl', '3 days ago'],
])('a phone in "%s" reads "%s"', async (language, text) => {
  expect(await timeAgo(Date.now() - 3 * 86_400_000, language)).toBe(text);
});
