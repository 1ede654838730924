import type { Device } from './ContentItem';

interface SentEntry {
  id: string | null;
  title: string | null;
  url: string | null;
  contentProvider: { id: string | null } | null;
}

export type Entry = SentEntry & { id: string; title: string; url: string };

/** Others can't be shown or opened, and cost no more than their own place in a list. */
export const isComplete = <Sent extends SentEntry>(entry: Sent): entry is Sent & Entry =>
  Boolean(entry.id && entry.title && entry.url);

export const commonFields = ({ id, title, url, contentProvider }: Entry, device: Device) => ({
  id,
  title,
  url,
  contentProvider: { id: contentProvider?.id ?? '' },
  device,
});

/** The server may know sub-categories that this version doesn't. */
export const subCategoryOf = <Name extends string>(
  enumeration: Record<Name | 'UNKNOWN', string>,
  name: string | null | undefined,
) => (name && Object.hasOwn(enumeration, name) ? name : 'UNKNOWN') as Name | 'UNKNOWN';
