import type { Context } from './context.ts';
import type { Install } from './installs.ts';

/** The full address of a page that shows an install's own data: it carries a pass, since a page gets no access token. */
export function pageOfInstall({ page, installs }: Context, path: string, install: Install): string {
  const address = new URL(page(path));
  address.searchParams.set('pass', installs.issuePass(install));
  return address.href;
}

/** The install whose pass the page's address carries. Null without a good one, and after the sign-out. */
export const installOfPage = ({ address, installs }: Context): Install | null =>
  installs.fromPass(address.searchParams.get('pass') ?? '');
