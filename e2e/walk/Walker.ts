import type { Page } from '@playwright/test';
import { aimAt } from './aim';
import { bounds } from './bounds';
import { installProbes } from './probes';
import { type Control, placeOf, readView, type View } from './view';

/** A clock or a running backup never comes to rest. */
const longestUnrest = 4000;
const pressTime = 2000;

/** Looks and presses, and judges each screen that it gets to see. */
export class Walker {
  readonly path: string[] = [];
  readonly places = new Set<string>();
  private readonly errors: string[] = [];

  constructor(readonly page: Page) {}

  async watch(): Promise<void> {
    const { page, errors } = this;
    await page.addInitScript(installProbes);
    page.on('pageerror', (error) => errors.push(`Uncaught: ${error.stack ?? error.message}`));
    page.on('console', (message) => {
      // The simulated crash reporter writes these. It also hears of what ends on the app's crash screen.
      if (/^(Crash reporter|Unhandled navigation):/.test(message.text())) errors.push(message.text());
    });
    page.on('popup', (otherApp) => void otherApp.close().catch(() => undefined));
    // Without a listener the browser would open its file dialog.
    page.on(
      'filechooser',
      (chooser) =>
        void chooser
          .element()
          .dispatchEvent('cancel')
          .catch(() => undefined),
    );
  }

  /** Waits until the screen has come to rest; fails where it stays blank or loading. */
  async look(): Promise<View> {
    const start = Date.now();
    let readySince = start;
    for (;;) {
      const view = await this.page.evaluate(readView);
      if (this.errors.length > 0) throw new Error([...new Set(this.errors)].join('\n'));
      if (view.isLoading || view.isBlank) {
        readySince = Date.now();
        if (readySince - start < bounds.patience) continue;
        throw new Error(
          `${view.isLoading ? 'A loader never ends' : 'The screen is blank'}: ${placeOf(view)}`,
        );
      }
      if (!view.isAtRest && Date.now() - readySince < longestUnrest) continue;
      this.places.add(placeOf(view));
      return view;
    }
  }

  /** Presses a control of the last view. Answers nothing if it has gone or is covered by now. */
  async press(view: View, control: Control): Promise<View | undefined> {
    const index = view.controls.indexOf(control);
    const element = await this.page.evaluateHandle((at) => window.probes.controls[at] as HTMLElement, index);
    // What fades out still covers it for a moment.
    const position = await this.page.waitForFunction(aimAt, element, { timeout: pressTime }).then(
      (point) => point.jsonValue(),
      () => undefined,
    );
    if (!position) return;
    this.path.push(`${placeOf(view)}: ${control.id}`);
    const isPressed = await element.click({ position, timeout: pressTime }).then(
      () => true,
      () => false,
    );
    if (isPressed) return this.look();
    this.path.push(`${this.path.pop()} (missed)`);
  }

  /** Android's back button. */
  async pressBack(view: View): Promise<View> {
    this.path.push(`${placeOf(view)}: the phone's back button`);
    await this.page.evaluate('phone.pressBack()');
    return this.look();
  }
}
