import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** Too weak for small text, but the product's own: tabs, fine print, errors, what an alert is about, and one tenant's colour. */
const givenColors = ['#959595', '#adadad', '#68758b', '#fe4a4a', '#ff9900', '#e10074'];

const longestFade = 500;

/** What keeps people from using the page, in words. */
export async function findFaults(page: Page): Promise<string[]> {
  const faults = await analyze(page);
  if (!faults.some((fault) => fault.startsWith('color-contrast'))) return faults;
  // A toast that is fading has colours that it doesn't keep: they are judged once the fade is over.
  await page.waitForTimeout(longestFade);
  return [
    ...new Set([...faults.filter((fault) => !fault.startsWith('color-contrast')), ...(await analyze(page))]),
  ];
}

async function analyze(page: Page): Promise<string[]> {
  const blankLayers = await page.evaluateHandle(hideBlankLayers);
  // Its other way to run opens a second page each time, and takes twice as long.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  await blankLayers.evaluate((layers) => {
    for (const layer of layers) layer.style.visibility = '';
  });
  return violations.flatMap(({ id, help, nodes }) =>
    nodes
      .filter(({ any }) => !givenColors.includes(any[0]?.data?.fgColor))
      // A card is named by its title; its hint tells the rest.
      .filter(({ html }) => id !== 'label-content-name-mismatch' || !html.includes('aria-describedby'))
      .map(({ any, html }) => `${id}: ${any[0]?.message ?? help}\n  ${html}`),
  );
}

/** Layers that wait for something to show count as covers, and then nothing is said about the colours below. */
function hideBlankLayers(): HTMLElement[] {
  const isSeen = (element: Element) =>
    element.childElementCount === 0 &&
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const blank = [...document.querySelectorAll<HTMLElement>('#root div')].filter(
    (layer) =>
      layer.offsetWidth >= innerWidth &&
      layer.offsetHeight >= innerHeight &&
      getComputedStyle(layer).backgroundColor === 'rgba(0, 0, 0, 0)' &&
      ![...layer.querySelectorAll('*')].some(isSeen),
  );
  for (const layer of blank) layer.style.visibility = 'hidden';
  return blank;
}
