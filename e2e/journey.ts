import { test as base, expect, type Page } from '@playwright/test';
import { findFaults } from './accessibility.ts';

interface Start {
  tenant?: string;
  os?: 'android' | 'ios';
  locale?: string;
  link?: string;
  /** Build switches to turn on. */
  switches?: string;
  /** The user has never met the support button, so its coach mark comes up. */
  coachMark?: boolean;
}

/** How much of a phone's window lies behind its notch or status bar, and its home bar or buttons. */
const edges = { android: { top: 24, bottom: 48 }, ios: { top: 47, bottom: 34 } };

async function giveEdges(page: Page, os: Start['os'] = 'android'): Promise<void> {
  const { top, bottom } = edges[os];
  const session = await page.context().newCDPSession(page);
  const insets = { top, topMax: top, bottom, bottomMax: bottom };
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets });
}

/** A new phone with the tenant's app on it, just opened. */
export async function openApp(page: Page, { coachMark, ...start }: Start = {}): Promise<void> {
  await giveEdges(page, start.os);
  await page.goto(`/?${new URLSearchParams({ tenant: 'qb3', os: 'android', ...start })}&fresh`);
  if (coachMark) return;
  await drive(page, "keyValueStore.put('fab-overlay-shown', 'defer')");
  // A sign-out forgets the mark.
  await page.addLocatorHandler(page.getByTestId('got-it-button'), (button) => button.click());
}

/** Waits for a screen by what only it shows, and checks that everyone can use it. */
export async function expectScreen(page: Page, text: string | RegExp): Promise<void> {
  const shown = page.getByText(text).filter({ visible: true }).first();
  await expect(shown).toBeVisible();
  // Unseen, a screen is there already while it waits for its parts.
  const isSeen = () => shown.evaluate((element) => element.checkVisibility({ opacityProperty: true }));
  await expect.poll(isSeen, `“${text}” is seen`).toBe(true);
  expect.soft(await findFaults(page), `accessibility of “${text}”`).toEqual([]);
}

export const press = (page: Page, button: string | RegExp) =>
  page.getByRole('button', { name: button, exact: true }).click();

/** The header's; a link where the screen beneath has an address. */
export const backButton = (page: Page) =>
  page
    .getByRole('link', { name: 'Back', exact: true })
    .or(page.getByRole('button', { name: 'Back', exact: true }));

export const openMyDevices = (page: Page) => page.getByText('My Devices', { exact: true }).last().click();

/** Types into fields by their labels. */
export async function fillIn(page: Page, fields: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(fields)) {
    await page.getByRole('textbox', { name: new RegExp(`^${label}`) }).fill(text);
  }
}

/** Answers what the phone itself asks over the app. */
export const answer = (page: Page, button: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: button, exact: true }).click();

/** Does something to the simulated phone: `drive(page, 'goOffline()')`. */
export async function drive(page: Page, action: string): Promise<void> {
  await page.waitForFunction('window.phone');
  // Some of it lasts until the user is back.
  await page.evaluate(`void phone.${action}`);
}

/** A journey also fails on an uncaught error in the page. */
export const test = base.extend<{ noErrors: undefined }>({
  noErrors: [
    async ({ page }, use) => {
      const errors: Error[] = [];
      page.on('pageerror', (error) => errors.push(error));
      await use(undefined);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
