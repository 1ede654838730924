/*
 * Checks which trackers an event reaches for different combinations of its extra, ignore and
 * override lists, by counting the calls that each tracker gets.
 */
import { AnalyticsWrapper } from './analytics';
import type { AnalyticsEvent } from './events';
import { NullAnalyticsTracker } from './tracker';

// A row holds a title, a function that makes the lists, and the expected calls of first, second
// and chat in that order. The lists come from a function because each test creates its own
// trackers.
test.each<
  [
    string,
    (trackers: Record<'first' | 'second' | 'chat', NullAnalyticsTracker>) => Partial<AnalyticsEvent>,
    number[],
  ]
>([
  ['reaches the standing trackers', () => ({}), [1, 1, 0]],
  ['also reaches an extra tracker', ({ chat }) => ({ extraTrackers: [chat] }), [1, 1, 1]],
  ['passes over an ignored one', ({ first }) => ({ ignoreTrackers: [first] }), [0, 1, 0]],
  [
    'reaches an extra tracker that is ignored as a standing one',
    ({ first }) => ({ ignoreTrackers: [first], extraTrackers: [first] }),
    [1, 1, 0],
  ],
  ['reaches only those that override', ({ chat }) => ({ overrideTrackers: [chat] }), [0, 0, 1]],
  [
    'reaches nobody when nobody overrides',
    ({ chat }) => ({ overrideTrackers: [], extraTrackers: [chat] }),
    [0, 0, 0],
  ],
])('an event %s', (_, lists, reached) => {
  const trackers = {
    first: new NullAnalyticsTracker(),
    second: new NullAnalyticsTracker(),
    chat: new NullAnalyticsTracker(),
  };
  // Object.values keeps the order in which the trackers are written above, and the expected
  // numbers rely on it.
  const receivers = Object.values(trackers).map((tracker) => jest.spyOn(tracker, 'trackEvent'));
  const wrapper = new AnalyticsWrapper();
  // Sent before the trackers are set, so it must not count: the first row expects 1, 1, 0 and not
  // 2, 2, 0.
  wrapper.trackEvent({ name: 'Too early' });
  wrapper.setTrackers([trackers.first, trackers.second]);
  wrapper.trackEvent({ name: 'Claim filed', ...lists(trackers) });
  expect(receivers.map(({ mock }) => mock.calls.length)).toEqual(reached);
});
