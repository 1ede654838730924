/*
 * Opens the dashboard and then the other tabs, in two successive pages for each tenant, and prints
 * what the watcher in the page has measured. Only the layout shift decides the result; times and
 * loaders are just printed.
 */
import type { Browser } from '@playwright/test';
import { openRegistered } from '../../e2e/registered.ts';
import { type Opening, opening, openTab, watchPhone } from './openTab.ts';

/**
 * The tabs are tapped by their exact text, so these must equal the labels that the tenant's tab
 * bar shows.
 */
const phones = [
  { tenant: 'qb3', tabs: ['My Device', 'Tools'] },
  { tenant: 'home', tabs: ['My Devices', 'Tools'] },
] as const;

/** On the web 0.1 counts as good. */
const mostShift = 0.05;

const inWords = ({ time, shift, waiting }: Opening) =>
  `moved ${shift.toFixed(3)}, still after ${time.toFixed().padStart(4)} ms, loader ${waiting.toFixed().padStart(4)} ms`;

/** Prints how each tab opens on a new phone, and after the app's restart, and says whether all of them stand still. */
export async function measureOpenings(browser: Browser, baseURL: string): Promise<boolean> {
  let isSteady = true;
  for (const { tenant, tabs } of phones) {
    // Both starts share this context, so the second page finds what the first one stored.
    const phone = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 } });
    // Has to precede `newPage`, as the watcher must be in place before the app's scripts run.
    await watchPhone(phone);
    for (const start of ['first', 'second'] as const) {
      const page = await phone.newPage();
      if (start === 'first') await openRegistered(page, { tenant });
      else await page.goto(`/?tenant=${tenant}&os=android`);
      await page.getByRole('tablist').waitFor();
      // The watcher began this opening by itself. It must be read before `openTab` puts the next
      // one in its place.
      const openings: [tab: string, Opening][] = [['Dashboard', await opening(page)]];
      for (const tab of tabs) openings.push([tab, await openTab(page, tab)]);
      for (const [tab, seen] of openings) {
        // Once false it stays false, while the remaining tabs are still printed. A shift of 0.049
        // passes, 0.05 does not.
        isSteady &&= seen.shift < mostShift;
        console.log(`${`${tenant}, ${tab}, ${start} opening`.padEnd(34)}  ${inWords(seen)}`);
      }
      await page.close();
    }
    await phone.close();
  }
  console.log(
    isSteady ? `Nothing moved by ${mostShift} or more.` : `OVER: something moved by ${mostShift} or more.`,
  );
  return isSteady;
}
