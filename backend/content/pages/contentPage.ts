/*
 * Answers a request for one article as a page or a PDF. The name in the address leads to an entry,
 * and the entry's section picks the function that builds the response. Each of these functions
 * gets the same reader, made of the base address and the platform, so that links and step texts
 * suit the device.
 */
import type { Context } from '../../core/context.ts';
import { makePdf } from '../../core/pdf.ts';
import { textOf } from '../library/article.ts';
import { type Entry, findEntry, type Section } from '../library/shelves.ts';
import { guidePage, type Reader, tutorialPage } from './guidePage.ts';
import { lifestylePage, videoPage } from './magazinePages.ts';

function manual({ article: { title, lead, steps } }: Entry, { platform }: Reader): Response {
  // Each step becomes three lines: an empty one as a gap, the numbered heading and the text. Two
  // steps thus give six lines after the lead.
  const chapters = steps.flatMap((step, index) => ['', `${index + 1}. ${step[0]}`, textOf(step, platform)]);
  return new Response(new Uint8Array(makePdf(title, [lead, ...chapters])), {
    headers: { 'content-type': 'application/pdf' },
  });
}

/**
 * The Record type makes the compiler ask for a page as soon as a section is added.
 */
const pages: Record<Section, (entry: Entry, reader: Reader) => Response> = {
  howTo: guidePage,
  troubleshooting: guidePage,
  lifestyle: lifestylePage,
  videos: videoPage,
  manuals: manual,
  tutorial: tutorialPage,
};

/** Articles are the same for everybody, and open to anybody. */
export function contentPage({ address, base }: Context, name: string): Response | null {
  // The ending is optional, and it doesn't choose the format: "back-up" and "back-up.pdf" find the
  // same entry, and only the section `manuals` answers with a PDF.
  const entry = findEntry(name.replace(/\.pdf$/, ''));
  // Only the exact value "IOS" counts. A missing, lower-case or unknown platform falls back to
  // ANDROID.
  const platform = address.searchParams.get('platform') === 'IOS' ? 'IOS' : 'ANDROID';
  return entry ? pages[entry.section](entry, { base, platform }) : null;
}
