import type { BrowserContext, Page } from '@playwright/test';

export interface Opening {
  /** Milliseconds from the tap to the last movement. */
  time: number;
  /** The browser's layout shift: how much of the screen moved after it had shown, and how far. */
  shift: number;
  /** Milliseconds for which a loader was in sight. */
  waiting: number;
}

/** Runs in the page before its scripts. The first opening begins when the tab bar is there. */
function watchFirstTab(): void {
  const stillness = 2500;
  /** The other tabs lie behind the one in front. */
  const isBehind = (element: Element | null): boolean =>
    element instanceof HTMLElement && (element.style.zIndex === '-1' || isBehind(element.parentElement));
  const seen = (selector: string) =>
    [...document.querySelectorAll(`#root ${selector}`)].filter((element) => {
      const { top, bottom, width } = element.getBoundingClientRect();
      const isInSight = width > 0 && bottom > 0 && top < innerHeight;
      return (
        isInSight && element.checkVisibility({ opacityProperty: true }) && !isBehind(element.closest('div'))
      );
    });
  const isLoading = () =>
    [...seen('[role=progressbar] circle'), ...seen('[data-testid=loading-spinner] path')].some(
      (line) => !/^(none|transparent|.*, 0\))$/.test(getComputedStyle(line).stroke),
    );
  const draw = () =>
    seen('[dir]')
      .map((text) => `${text.textContent} ${text.getBoundingClientRect().y.toFixed()}`)
      .join();

  const watchOpening = () => {
    const start = performance.now();
    let shift = 0;
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[]) shift += entry.value;
    }).observe({ type: 'layout-shift' });
    const opening = new Promise<Opening>((done) => {
      let picture = '';
      let last = { change: start, frame: start, isLoading: false };
      let waiting = 0;
      const look = (now: number) => {
        if (last.isLoading) waiting += now - last.frame;
        const next = draw();
        last = { change: next === picture ? last.change : now, frame: now, isLoading: isLoading() };
        picture = next;
        if (now - last.change < stillness) requestAnimationFrame(look);
        else done({ time: last.change - start, shift, waiting });
      };
      requestAnimationFrame(look);
    });
    Object.assign(window, { opening });
  };
  const waitForTabs = () => {
    if (document.querySelector('#root [role=tablist]')) watchOpening();
    else requestAnimationFrame(waitForTabs);
  };
  Object.assign(window, { watchOpening });
  waitForTabs();
}

export async function watchPhone(phone: BrowserContext): Promise<void> {
  await phone.addInitScript(watchFirstTab);
}

/** How the tab that was tapped last has opened, or the first one. */
export const opening = (page: Page): Promise<Opening> => page.evaluate<Opening>('window.opening');

export async function openTab(page: Page, tab: string): Promise<Opening> {
  await page.evaluate('watchOpening()');
  await page.getByRole('tablist').getByText(tab, { exact: true }).click();
  return opening(page);
}
