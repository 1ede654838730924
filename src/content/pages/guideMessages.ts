/*
 * Turns the JSON text that guide pages post into typed values, or null when a field that is needed
 * is missing or unfit.
 */
import type { ContentItem } from '@/config/contentItem';
import { isRecord, isString, parseJson } from '@/services/helpers/json';
import { isWebAddress } from '@/ui/web/pageMessage';
import { KorvelHowToContentItemSubCategory } from '../categories/subCategoryLabels';

/**
 * The empty fallback lets the parsers take fields without a check first: "null" simply has none,
 * and the tests for the needed ones then fail.
 */
const fieldsOf = (text: string): Record<string, unknown> => parseJson(text, isRecord, {});
const isFilled = (value: unknown): value is string => isString(value) && value !== '';
const unlessBlank = (value: unknown) => (isString(value) && value.trim() ? value : undefined);

/** The guide that a how-to page points to, made from the one that is shown. */
export function parseRelatedHowTo(text: string, shown: ContentItem): ContentItem | null {
  const { howToId, title, url, category } = fieldsOf(text);
  if (!isFilled(howToId) || !isFilled(title) || !isWebAddress(url) || !isFilled(category)) return null;
  // "connected Services" becomes CONNECTED_SERVICES, which the table has. "Display & Visuals"
  // becomes DISPLAY_&_VISUALS, which it hasn't, so that guide is kept under UNKNOWN.
  const topic = category.replaceAll(' ', '_').toUpperCase();
  const subCategory = Object.hasOwn(KorvelHowToContentItemSubCategory, topic) ? topic : 'UNKNOWN';
  return { ...shown, id: howToId, title, url, subCategory };
}

export interface RelatedItemEvent {
  type: 'TROUBLESHOOTING' | 'HOWTO';
  id: string;
  title: string;
  url: string;
}

/**
 * Values must match exactly, unlike the keys: "relatedtroubleshooting" finds nothing and the
 * message is dropped.
 */
const relatedTypes = new Map<unknown, RelatedItemEvent['type']>([
  ['RelatedTroubleshooting', 'TROUBLESHOOTING'],
  ['How-ToFromTroubleshooting', 'HOWTO'],
]);

/** What a troubleshooting page points to. Its keys come in any letter case. */
export function parseRelatedItemEventData(text: string): RelatedItemEvent | null {
  // Of two keys that differ only in letter case, the later one wins.
  const fields = new Map(Object.entries(fieldsOf(text)).map(([key, value]) => [key.toLowerCase(), value]));
  const type = relatedTypes.get(fields.get('type'));
  const url = fields.get('url');
  if (!type || !isWebAddress(url)) return null;
  // The troubleshooting id goes first. With " " there and "b" as the how-to id, the result is "b";
  // with neither it is an empty string, which doesn't reject the message.
  const id = unlessBlank(fields.get('troubleshootid')) ?? unlessBlank(fields.get('howtoid')) ?? '';
  return { type, id, title: unlessBlank(fields.get('title')) ?? '', url };
}
