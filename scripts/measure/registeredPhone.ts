import type { BrowserContext, Page } from '@playwright/test';
import { openRegistered } from '../../e2e/registered.ts';

export type Servers = 'answering' | 'refusing' | 'silent';

/** The dashboard's last card. Only the features tell which it is, so the dashboard is whole by then. */
export const dashboard = /Discover Additional Tools|Protection Report/;

/** Takes a new phone to its dashboard as a user does, and lets it keep what it has been told. */
export async function register(phone: BrowserContext): Promise<void> {
  const page = await phone.newPage();
  await openRegistered(page);
  await page.getByText(dashboard).waitFor();
  await page.waitForTimeout(3000);
  await page.close();
}

/** A page for the phone's next start. The browser has none of the scripts, as at the skeleton's start. */
export async function restart(phone: BrowserContext, servers: Servers): Promise<Page> {
  const page = await phone.newPage();
  const session = await phone.newCDPSession(page);
  await session.send('Network.clearBrowserCache');
  // Holding requests up slows every request of the page, so the start with servers is held up alike.
  await session.send('Fetch.enable', { patterns: [{ resourceType: 'XHR' }, { resourceType: 'Fetch' }] });
  session.on('Fetch.requestPaused', ({ requestId }) => {
    if (servers === 'silent') return;
    const answer =
      servers === 'answering'
        ? session.send('Fetch.continueRequest', { requestId })
        : session.send('Fetch.failRequest', { requestId, errorReason: 'ConnectionRefused' });
    // The page may have been closed meanwhile.
    answer.catch(() => undefined);
  });
  return page;
}
