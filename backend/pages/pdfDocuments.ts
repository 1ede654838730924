/*
 * Serves a few fixed documents in two ways: `pdfDocument` makes a PDF of one, and `viewerPage`
 * shows the same title and lines as a web page with a link to that PDF. Both find the document by
 * its path in one table.
 */
import { lookUp } from '../core/lookUp.ts';
import { makePdf } from '../core/pdf.ts';
import { document } from './document.ts';
import { html } from './html.ts';

/** By their names below `/pages/`. They are the same for every customer. */
const documents: Record<string, { title: string; lines: string[] }> = {
  'electronic-consent.pdf': {
    title: 'Electronic consent',
    lines: [
      'You agree to receive the documents of your coverage electronically,',
      'by text message to the mobile number on record.',
      'You can go back to letters at any time in the settings of the app.',
    ],
  },
  'policy/terms.pdf': {
    title: 'Terms and Conditions',
    lines: [
      'The plan covers the phone that uses your number, from the day you enrolled.',
      'Report a loss, a theft or damage within sixty days.',
      'To cancel the plan, call +1 202 555 0170. It ends with the month that you have paid for.',
    ],
  },
  'policy/summary.pdf': {
    title: 'Coverage Summary',
    lines: [
      'A cracked screen is repaired for a service fee of $29.',
      'After other accidental damage you pay a deductible of $99,',
      'and $199 for a phone that is lost or stolen.',
    ],
  },
};

/**
 * The path has to match a key in full, such as `policy/terms.pdf`; otherwise the answer is null.
 */
export function pdfDocument(path: string): Response | null {
  const found = lookUp(documents, path);
  if (!found) return null;
  return new Response(new Uint8Array(makePdf(found.title, found.lines)), {
    headers: { 'content-type': 'application/pdf' },
  });
}

/** Shows a document of these servers as a page, for browsers that show no PDF. */
export function viewerPage(address: URL): Response | null {
  // The `url` may be absolute or relative to this page. `URL.parse` gives null for one that can't
  // be read, and the undefined that follows equals no document's address.
  const shown = URL.parse(address.searchParams.get('url') ?? '', address)?.href;
  // From `/pages/document-viewer` the key `policy/terms.pdf` becomes `/pages/policy/terms.pdf` on
  // the same origin. Whole addresses are compared, so another origin or an added query finds
  // nothing, and the download link below can only lead to a listed document.
  const found = Object.entries(documents).find(([path]) => new URL(path, address).href === shown)?.[1];
  if (!found) return null;
  return document(
    found.title,
    html`<article class="sheet"><h1>${found.title}</h1><p>${found.lines.join(' ')}</p></article>
      <p><a href="${shown}" download>Download the PDF</a></p>`,
  );
}
