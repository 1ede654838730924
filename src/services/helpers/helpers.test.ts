/*
 * Checks that `parseJson` falls back for text that is absent, damaged or of another shape, and
 * that `makeQueue` keeps its order when earlier work fails.
 */
import { hasFields, isListOf, isNumber, parseJson } from './json';
import { makeQueue } from './queue';

test.each([
  ['{"times":[1,2],"more":true}', { times: [1, 2], more: true }],
  ['{"times":[1,"2"]}', 'fallback'],
  ['{"times":[1', 'fallback'],
  ['null', 'fallback'],
  ['[]', 'fallback'],
  [null, 'fallback'],
])('the stored text %j reads as %j', (text, value) => {
  expect(parseJson(text, hasFields({ times: isListOf(isNumber) }), 'fallback')).toEqual(value);
});

test('work begins at once, or when the earlier work has ended, however it has', async () => {
  const inTurn = makeQueue();
  const first = Promise.withResolvers<void>();
  const [work, later] = [jest.fn(() => first.promise), jest.fn(async () => 'done')];
  const results = Promise.allSettled([inTurn(work), inTurn(later)]);
  expect(work).toHaveBeenCalled();
  // Gives work that wrongly didn't wait a turn in which to begin.
  await Promise.resolve();
  expect(later).not.toHaveBeenCalled();
  // The failure ends the first work, which lets `later` run, and reaches the first result only.
  first.reject('broken');
  expect(await results).toMatchObject([{ reason: 'broken' }, { value: 'done' }]);
});
