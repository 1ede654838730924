/*
 * Pins down which keys the analytics events carry, in which order, and which events also go to the
 * chat tracker. Each row holds a built event, its expected keys and whether it has extra trackers.
 */
import * as events from './contentEvents';

const device = ['Content device brand', 'Content device model'];
const source = ['Content provider', 'Trending content', 'Kestavo content'];
const item = {
  brand: 'Aurel',
  model: 'Vista 55',
  title: 'Manual',
  category: 'MANUALS',
  contentProviderId: 'manuals.example',
  isKestavo: false,
} as const;

// Empty texts drop the sub-category and the search query from the first event, and a false
// isKestavo drops its key from the last.
test.each([
  [
    events.ContentItemTappedEvent({ ...item, from: 'Card', searchQuery: '', subCategory: '' }),
    ['From', 'Title', 'Category', ...device, ...source],
    true,
  ],
  [
    events.ContentSentimentExpressedEvent({ ...item, sentiment: 'POSITIVE' }),
    ['Title', 'Category', 'Subcategory/Filter', ...device, 'Sentiment', ...source],
    true,
  ],
  [
    events.TrendingContentItemTappedEvent({ ...item, trendingContent: true }),
    ['Title', 'Category', 'Subcategory/Filter', ...device, 'Content provider', 'Kestavo content'],
    true,
  ],
  [
    events.RecentContentQueryTappedEvent({ ...item, type: 'Article' }),
    ['Recent query title', 'Recent query type', ...device],
    false,
  ],
])(
  'an event leaves out only the keys that depend on a value: %#',
  ({ extras = {}, extraTrackers }, keys, goesToChat) => {
    // Keys whose value is undefined count too, such as the sub-category in the second row. The
    // comparison also fails on a changed order.
    expect(Object.keys(extras)).toEqual(keys);
    expect(Boolean(extraTrackers)).toBe(goesToChat);
  },
);
