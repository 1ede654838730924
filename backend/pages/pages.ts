import type { Claims } from '../areas/claims.ts';
import type { PasswordReset } from '../areas/passwordReset.ts';
import type { Records } from '../core/context.ts';
import { articlePage } from './articles.ts';
import { filePage, trackPage } from './claims.ts';
import { notFound } from './document.ts';
import { forgotPasswordPage } from './forgotPassword.ts';
import { icon } from './icons.ts';
import { legalPage, paperlessDocument, privacyPolicy, viewerPage } from './legal.ts';
import { portalPage } from './portal.ts';

export interface PageServices {
  records: Records;
  claims: Claims;
  passwordReset: PasswordReset;
}

/**
 * The web pages that the app embeds or opens.
 * @param path what follows `/pages/` in the address
 * @param address the same page as its reader addresses it
 */
export async function showPage(
  request: Request,
  path: string,
  address: URL,
  { records, claims, passwordReset }: PageServices,
): Promise<Response> {
  const [section = '', name = ''] = path.replace(/\/$/, '').split('/');
  const install = address.searchParams.get('install') ?? 'anyone';
  switch (section) {
    case 'claims':
      if (name === 'file') return filePage(request, install, claims);
      return name === 'track' ? trackPage(address, install, claims) : notFound();
    case 'portal':
      return (await portalPage(request, name, records, claims)) ?? notFound();
    case 'signin':
      return forgotPasswordPage(request, passwordReset);
    case 'legal':
      return legalPage(path) ?? notFound();
    case 'privacy-policy':
      return privacyPolicy();
    case 'electronic-consent.pdf':
      return paperlessDocument();
    case 'document-viewer':
      return viewerPage(address) ?? notFound();
    case 'icons':
      return icon(name.replace(/\.svg$/, '')) ?? notFound();
    default:
      return articlePage(path) ?? notFound();
  }
}
