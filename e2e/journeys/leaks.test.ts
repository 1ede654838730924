/*
 * Looks for what piles up when screens are opened and closed over and over. The probes go in
 * before the app's own scripts, one round of the screens gives a baseline census, and 19 more
 * rounds follow. No kind may then count higher than in the baseline, so what is made once and kept
 * is accepted, while what grows with the visits is not.
 */
import { expect, test } from '../journey';
import { takeCensus, watchTimers } from '../leaks/census';
import { openAndClose } from '../leaks/openAndClose';
import { openRegistered } from '../registered';
import { installProbes } from '../walk/probes';

/** A tenant of each variant: one of its tabs, and what that opens. The last two have a home screen in place of tabs. */
const tours: { tenant: string; os?: 'ios'; tab?: string; opens: string[] }[] = [
  { tenant: 'qb3', tab: 'Dashboard', opens: ['View Your Plan', 'File a Claim', 'Settings'] },
  { tenant: 'qb3', tab: 'My Device', opens: ['Videos', 'How-To Guides', 'View Coverage'] },
  {
    tenant: 'qb3',
    tab: 'Tools',
    opens: ['Secure Backup', 'Antivirus', 'Wi-Fi Security', 'Speed Check', 'Protection Report'],
  },
  { tenant: 'qb3', os: 'ios', tab: 'Tools', opens: ['Secure Backup', 'Safe Browsing'] },
  {
    tenant: 'ulmoraTotalDeviceProtection',
    tab: 'Dashboard',
    opens: ['Manage My Account', 'View My Benefits', 'Access Tech Services'],
  },
  { tenant: 'ulmoraTotalDeviceProtection', tab: 'My Devices', opens: ['Living Room TV', 'Settings'] },
  { tenant: 'quarnHome', tab: 'My Devices', opens: ['Living room TV'] },
  { tenant: 'brelvin', opens: ['Settings'] },
  { tenant: 'tolvendVistrel', opens: ['Audio', 'Battery', 'Settings'] },
];

for (const { tenant, os, tab, opens } of tours) {
  test(`opening the screens of ${tenant}’s ${tab ?? 'home screen'} on ${os ?? 'android'} 20 times leaves no more behind than once`, async ({
    page,
  }) => {
    // Init scripts run before the scripts of the page, but only on navigations that come after
    // this call, so both must be added before the app is opened.
    await page.addInitScript(installProbes);
    await page.addInitScript(watchTimers);
    await openRegistered(page, { tenant, os });
    // A round ends on another tab than the one under test. For the iOS entry it is Tools, Secure
    // Backup, Safe Browsing, Dashboard.
    const names = tab ? [tab, ...opens, tab === 'Dashboard' ? 'My Device' : 'Dashboard'] : opens;

    await page.evaluate(openAndClose, { names, times: 1 });
    // Until the last answers have come, and the cache has been written.
    await page.waitForTimeout(2000);
    const once = await takeCensus(page);

    // With the round above this makes 20.
    await page.evaluate(openAndClose, { names, times: 19 });
    // A kind that is not in the baseline counts as 0 there, so a single new one is reported. Going
    // from 4 to 3 is fine, from 4 to 5 is not.
    const grown = async () =>
      Object.entries(await takeCensus(page))
        .filter(([kind, count]) => count > (once[kind] ?? 0))
        .map(([kind, count]) => `${kind}: ${once[kind]}, then ${count}`);
    // The census is taken again each second until nothing has grown, which gives late clean-up
    // time to finish before the test fails.
    await expect.poll(grown, { intervals: [1000] }).toEqual([]);
  });
}
