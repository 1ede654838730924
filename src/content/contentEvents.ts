/*
 * Builds the analytics events of the content feature as plain objects; sending them is left to the
 * caller. Small helpers each turn part of the values into keys, and the exported functions spread
 * them together under an event name. Two constructors decide the route: event makes an ordinary
 * event, and eventAlsoForChat adds intercomAnalyticsTracker to it. The builders pick the fields
 * they report by name, so other fields on the values passed in don't leak into an event.
 */
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';
import type { ContentCategoryName } from './categories/ContentCategory';

interface OfDevice {
  brand: string;
  model: string;
}

/**
 * The category is the name, such as MANUALS, and not the type, such as user-manual;
 * contentCategoryName turns one into the other.
 */
interface OfCategory extends OfDevice {
  category: ContentCategoryName;
  isKestavo: boolean;
}

export interface ItemEventValues extends OfCategory {
  title: string;
  subCategory?: string;
  contentProviderId: string;
  trendingContent?: boolean;
}

type Rating = ItemEventValues & { sentiment: QuenbyContent.Sentiment };
type Feedback = ItemEventValues & { reason: readonly string[]; comment: string };
type Origin = OfDevice & { from: string; searchQuery?: string };
type Search = OfDevice & { searchQuery: string; searchFilter?: string };

const event = (name: string, extras: AnalyticsEvent['extras']): AnalyticsEvent => ({ name, extras });

/**
 * The extra tracker receives the same extras, so user text such as a feedback comment goes there
 * too. Choose between this and event with that in mind.
 */
const eventAlsoForChat = (name: string, extras: AnalyticsEvent['extras']): AnalyticsEvent => ({
  name,
  extras,
  extraTrackers: [intercomAnalyticsTracker],
});

/**
 * Drops the key for each falsy value, not just a missing one: an empty text, 0 and false vanish as
 * well. Don't use it where false or 0 has to be told apart from "not given".
 */
const whenGiven = (key: string, value: unknown) => (value ? { [key]: value } : {});

const device = ({ brand, model }: OfDevice) => ({
  'Content device brand': brand,
  'Content device model': model,
});

/**
 * A search query of "battery" gives From and Search query; an empty one gives From alone.
 */
const origin = ({ from, searchQuery }: Origin) => ({ From: from, ...whenGiven('Search query', searchQuery) });

/**
 * The query is reported even when empty, unlike in origin; only the filter is optional.
 */
const search = ({ searchQuery, searchFilter }: Search) => ({
  'Search query': searchQuery,
  ...whenGiven('Search filter', searchFilter),
});

/**
 * The sub-category key is there even when its value is undefined. ContentItemTappedEvent differs
 * in this, which is why it lists its keys itself.
 */
const item = (values: ItemEventValues) => ({
  Title: values.title,
  Category: values.category,
  'Subcategory/Filter': values.subCategory,
  ...device(values),
});

/**
 * Trending content stays undefined, not false, when the caller doesn't say.
 */
const source = ({ contentProviderId, trendingContent, isKestavo }: ItemEventValues) => ({
  'Content provider': contentProviderId,
  'Trending content': trendingContent,
  'Kestavo content': isKestavo,
});

/**
 * Leaves out the trending flag even if the values carry it, because the names of the events that
 * use this already say so.
 */
const trendingSource = ({ contentProviderId, isKestavo }: ItemEventValues) => ({
  'Content provider': contentProviderId,
  'Kestavo content': isKestavo,
});

export const ContentCardTappedEvent = (values: OfCategory) =>
  eventAlsoForChat('Content card tapped', {
    ...device(values),
    Category: values.category,
    'Kestavo content': values.isKestavo,
  });

/**
 * Spreads origin first and source last; the order of keys is part of what the test compares. With
 * an empty sub-category the key is missing altogether, where item would have kept it.
 */
export const ContentItemTappedEvent = (values: ItemEventValues & Origin) =>
  eventAlsoForChat('Content item tapped', {
    ...origin(values),
    Title: values.title,
    Category: values.category,
    ...whenGiven('Subcategory/Filter', values.subCategory),
    ...device(values),
    ...source(values),
  });

export const ContentSentimentExpressedEvent = (values: Rating) =>
  eventAlsoForChat('Content sentiment expressed', {
    ...item(values),
    Sentiment: values.sentiment,
    ...source(values),
  });

export const ContentFeedbackSubmittedEvent = (values: Feedback) =>
  eventAlsoForChat('Content feedback submitted', {
    ...item(values),
    Reason: values.reason,
    Comment: values.comment,
    ...source(values),
  });

/**
 * Reports no origin: unlike the ordinary item tap, it has neither From nor a search query.
 */
export const TrendingContentItemTappedEvent = (values: ItemEventValues) =>
  eventAlsoForChat('Trending content item tapped', { ...item(values), ...trendingSource(values) });

export const TrendingContentSentimentExpressedEvent = (values: Rating) =>
  eventAlsoForChat('Trending content sentiment expressed', {
    ...item(values),
    Sentiment: values.sentiment,
    ...trendingSource(values),
  });

/**
 * The reasons go out as the list they came in, not joined into one text, just as in the ordinary
 * feedback event.
 */
export const TrendingContentFeedbackSubmittedEvent = (values: Feedback) =>
  eventAlsoForChat('Trending content feedback submitted', {
    ...item(values),
    Reason: values.reason,
    Comment: values.comment,
    ...trendingSource(values),
  });

export const ContentRequestButtonTappedEvent = (values: Origin) =>
  event('Content request button tapped', { ...origin(values), ...device(values) });

/**
 * Here the category is a list of free texts and not a ContentCategoryName, though it is reported
 * under the same key.
 */
export const ContentRequestSubmittedEvent = (
  values: OfDevice & { category: readonly string[]; comment: string },
) =>
  event('Content request submitted', {
    ...device(values),
    Category: values.category,
    Comment: values.comment,
  });

/**
 * Which is added only when the caller names one of several links or entries; otherwise From alone
 * tells where the tap was.
 */
export const AdditionalInfoTappedEvent = (values: OfDevice & { from: string; which?: string }) =>
  event('Additional info tapped', {
    ...device(values),
    From: values.from,
    ...whenGiven('Which', values.which),
  });

/**
 * An empty list of filters is still reported, since the key doesn't depend on its value.
 */
export const ContentFilterAppliedEvent = (values: OfCategory & { appliedFilters: readonly string[] }) =>
  eventAlsoForChat('Content filter applied', {
    ...device(values),
    Category: values.category,
    'Filters Applied': values.appliedFilters,
    'Kestavo content': values.isKestavo,
  });

export const ContentSearchTappedEvent = (values: OfDevice & { from: string }) =>
  event('Content search tapped', { From: values.from, ...device(values) });

/**
 * The filter decides the name of the last key. With a filter of "Videos", containsKestavo is sent
 * as "Kestavo content"; without one, or with an empty text, it is sent as "Contains kestavo
 * content". Exactly one of the two is present, so a report over all searches has to read both.
 */
export const ContentSearchCompletedEvent = (
  values: Search & { totalItems: number; containsKestavo: boolean },
) =>
  event('Content search completed', {
    ...search(values),
    'Total items': values.totalItems,
    ...device(values),
    [values.searchFilter ? 'Kestavo content' : 'Contains kestavo content']: values.containsKestavo,
  });

/**
 * Carries no total, so a failed search can't be mistaken for one that found 0 items.
 */
export const ContentSearchFailedEvent = (values: Search & { reason: string }) =>
  event('Content search failed', { ...search(values), Reason: values.reason, ...device(values) });

export const ContentSearchHistoryClearedEvent = (values: OfDevice & { totalItems: number }) =>
  event('Content search history cleared', { 'Total items': values.totalItems, ...device(values) });

/**
 * The Kestavo key appears only when it is true. A false value and a missing one look the same in
 * the report.
 */
export const RecentContentQueryTappedEvent = (
  values: OfDevice & { title: string; type: 'Query' | 'Article'; isKestavo?: boolean },
) =>
  event('Recent content query tapped', {
    'Recent query title': values.title,
    'Recent query type': values.type,
    ...device(values),
    ...whenGiven('Kestavo content', values.isKestavo),
  });
