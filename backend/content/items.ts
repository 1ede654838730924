/*
 * Turns a library entry into the content item that the schema returns. The section gives the
 * type's name and the site shown, and the shelf decides whether a guide counts as our own. Links
 * are built on the base that the caller passes in.
 */
import type { Platform } from './library/article.ts';
import type { Entry, Section } from './library/shelves.ts';

const kinds: Record<Section, { name: string; site: string }> = {
  howTo: { name: 'HowTo', site: 'homehelp.example' },
  troubleshooting: { name: 'Troubleshooting', site: 'homehelp.example' },
  lifestyle: { name: 'Lifestyle', site: 'everyday.example' },
  videos: { name: 'Video', site: 'showme.example' },
  manuals: { name: 'Manual', site: 'manuals.example' },
  tutorial: { name: 'Tutorial', site: 'homehelp.example' },
};

/**
 * Only guides can be our own. Lifestyle articles, videos, manuals and tutorials count as linked on
 * every shelf.
 */
export const isOwnGuide = ({ section, shelf }: Entry) =>
  (section === 'howTo' || section === 'troubleshooting') && !shelf.hasLinkedGuides;

/** @param base where the reader's own address of the servers begins */
export function addressOf({ article, section }: Entry, base: URL, platform?: Platform): string {
  // The path has no leading slash, so a base that ends in one keeps its own path: /a/ leads to
  // /a/content/pages/tv-picture.
  const address = new URL(`content/pages/${article.key}${section === 'manuals' ? '.pdf' : ''}`, base);
  // A manual's address stays the same for both platforms.
  if (platform && section !== 'manuals') address.searchParams.set('platform', platform);
  return address.href;
}

/** An article as the schema hands it out. */
export function itemOf(entry: Entry, base: URL, platform?: Platform) {
  const { key, title, topic, isTrending = false } = entry.article;
  const { name, site } = kinds[entry.section];
  const isOwn = isOwnGuide(entry);
  // A washer's troubleshooting guide becomes LinkedTroubleshootingContentItem, with its site as
  // the provider.
  return {
    __typename: `${isOwn ? 'Korvel' : 'Linked'}${name}ContentItem`,
    id: key,
    title,
    url: addressOf(entry, base, platform),
    cosmeticUrl: site,
    subCategory: topic,
    contentProvider: { id: isOwn ? 'kestavo' : site },
    isTrending,
  };
}
