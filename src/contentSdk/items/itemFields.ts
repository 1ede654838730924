import type { Device } from './ContentItem';

export interface Entry {
  id: string;
  title: string;
  url: string;
  contentProvider: { id: string };
}

export const commonFields = ({ id, title, url, contentProvider }: Entry, device: Device) => ({
  id,
  title,
  url,
  contentProvider: { id: contentProvider.id },
  device,
});

/** The server may know sub-categories that this version doesn't. */
export const subCategoryOf = <Name extends string>(
  enumeration: Record<Name | 'UNKNOWN', string>,
  name: string | null | undefined,
) => (name && Object.hasOwn(enumeration, name) ? name : 'UNKNOWN') as Name | 'UNKNOWN';
