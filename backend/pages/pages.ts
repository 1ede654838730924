import type { Context, Server } from '../core/context.ts';
import { lookUp } from '../core/lookUp.ts';
import { appointmentsPage } from './appointments.ts';
import { articlePage } from './articles.ts';
import { claimsPage } from './claims.ts';
import { forgotPasswordPage } from './forgotPassword.ts';
import { icon } from './icons.ts';
import { legalPage, paperlessDocument, privacyPolicy, viewerPage } from './legal.ts';
import { endSessions, portalPage } from './portal.ts';

/** Shows `/pages/<section>/<name>`. Null: there is no such page. */
type Section = (context: Context, name: string) => ReturnType<Server>;

const sections: Record<string, Section> = {
  appointments: appointmentsPage,
  claims: claimsPage,
  'document-viewer': ({ address }) => viewerPage(address),
  'electronic-consent.pdf': paperlessDocument,
  'end-sessions': ({ request }) => (request.method === 'POST' ? endSessions() : null),
  icons: (_, name) => icon(name.replace(/\.svg$/, '')),
  legal: ({ path }) => legalPage(path),
  portal: portalPage,
  'privacy-policy': privacyPolicy,
  signin: forgotPasswordPage,
};

/** The web pages that the app embeds or opens. What no section takes may be an article. */
export const pages: Server = (context) => {
  const [section = '', name = ''] = context.path.split('/');
  const show = lookUp(sections, section);
  return show ? show(context, name) : articlePage(context.path);
};
