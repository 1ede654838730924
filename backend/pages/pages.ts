/*
 * Routes a path to the page that answers it. The first part of the path picks a section from the
 * table, and the section gets the whole context with the second part as a name. A path whose first
 * part is not in the table goes to the articles.
 */
import type { Context, Server } from '../core/context.ts';
import { lookUp } from '../core/lookUp.ts';
import { speedCheckPage } from '../speedCheck/page.ts';
import { diagnosticsPage } from '../webDiagnostics/page.ts';
import { appointmentsPage } from './appointments.ts';
import { articlePage } from './articles.ts';
import { claimsPage } from './claims.ts';
import { forgotPasswordPage } from './forgotPassword.ts';
import { icon } from './icons.ts';
import { legalPage, privacyPolicy } from './legal.ts';
import { pdfDocument, viewerPage } from './pdfDocuments.ts';
import { endSessions, portalPage } from './portal.ts';

/** Shows `/pages/<section>/<name>`. Null: there is no such page. */
type Section = (context: Context, name: string) => ReturnType<Server>;

const sections: Record<string, Section> = {
  appointments: appointmentsPage,
  claims: claimsPage,
  'document-viewer': ({ address }) => viewerPage(address),
  'electronic-consent.pdf': ({ path }) => pdfDocument(path),
  'end-sessions': ({ request }) => (request.method === 'POST' ? endSessions() : null),
  // `support.svg` asks for the drawing `support`.
  icons: ({ address }, name) => icon(name.replace(/\.svg$/, ''), address.searchParams.get('brand')),
  legal: ({ path }) => legalPage(path),
  // The PDFs are listed by their whole path, so the name alone would not find them.
  policy: ({ path }) => pdfDocument(path),
  portal: portalPage,
  'privacy-policy': privacyPolicy,
  signin: forgotPasswordPage,
  'speed-check': speedCheckPage,
  test: diagnosticsPage,
};

/** The web pages that the app embeds or opens. What no section takes may be an article. */
export const pages: Server = (context) => {
  // `claims/file` gives `claims` and `file`, and a missing part is ''. Further parts are dropped
  // here, so a section that needs them reads `context.path` itself.
  const [section = '', name = ''] = context.path.split('/');
  const show = lookUp(sections, section);
  // A null from a section is passed on as it is; the articles are not tried after it.
  return show ? show(context, name) : articlePage(context.path);
};
