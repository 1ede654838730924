import { AxeBuilder } from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';

interface Start {
  tenant?: string;
  os?: 'android' | 'ios';
  locale?: string;
  link?: string;
}

/** A new phone with the tenant's app on it, just opened. */
export async function openApp(page: Page, start: Start = {}): Promise<void> {
  await page.goto(`/?${new URLSearchParams({ tenant: 'qb3', os: 'android', ...start })}&fresh`);
}

/** Waits for a screen by what only it shows, and checks that everyone can use it. */
export async function expectScreen(page: Page, text: string | RegExp): Promise<void> {
  await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  await page.evaluate(hideBlankLayers);
  // Its other way to run opens a second page each time, and takes twice as long.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  const faults = violations.map(
    ({ id, help, nodes }) => `${id}: ${help}\n  ${nodes.map((node) => node.html).join('\n  ')}`,
  );
  expect.soft(faults, `accessibility of “${text}”`).toEqual([]);
}

/** Layers that wait for something to show count as covers, and then nothing is said about the colours below. */
function hideBlankLayers(): void {
  const isSeen = (element: Element) =>
    element.childElementCount === 0 &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  for (const layer of document.querySelectorAll<HTMLElement>('#root *')) {
    const coversAll = layer.offsetWidth >= innerWidth && layer.offsetHeight >= innerHeight;
    if (coversAll && ![layer, ...layer.querySelectorAll('*')].some(isSeen)) layer.style.visibility = 'hidden';
  }
}

export const press = (page: Page, button: string | RegExp) =>
  page.getByRole('button', { name: button, exact: true }).click();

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
  await page.evaluate(`phone.${action}`);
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
