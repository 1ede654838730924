import { openRegistered } from '../registered';
import { scrollOn } from './aim';
import { bounds, deeperControls } from './bounds';
import { isFinal, isRoutine } from './controls';
import { type Control, placeOf, type View } from './view';
import type { Walker } from './Walker';
import { getBack } from './wayBack';

interface Phone {
  tenant: string;
  os: 'android' | 'ios';
}

/** A tab's own screen, or the one home screen of a tenant without tabs. */
interface Tab {
  place: string;
  button?: string;
  /** The places that it leads to, the nearest first, and the controls that lead there. */
  opens: Map<string, string[]>;
}

/** One phone's way through every tab and every control there, and then through some controls of what those open. */
export class Walk {
  readonly counts = { tabs: 0, controls: 0, deeper: 0, phones: 0 };
  private readonly tabs: Tab[] = [];
  private home = '';
  private view!: View;

  constructor(
    private readonly walker: Walker,
    private readonly phone: Phone,
  ) {}

  async run(atTab: (number: number) => Promise<unknown>): Promise<void> {
    await this.takeNewPhone();
    const buttons = this.view.controls.filter(({ role }) => role === 'tab').map(({ id }) => id);
    this.counts.tabs = buttons.length;
    for (const button of buttons.length > 0 ? buttons : [undefined]) {
      if (button) await this.switchTo(button);
      const tab = { place: this.view.route, button, opens: new Map() };
      this.tabs.push(tab);
      await this.goTo(tab);
      await atTab(this.tabs.length);
    }
    for (const tab of this.tabs) await this.walkTab(tab);

    const walked = new Set(this.tabs.map(({ place }) => place));
    for (const tab of this.tabs) {
      const end = this.counts.deeper + deeperControls.ofTab;
      for (const place of tab.opens.keys()) {
        const most = Math.min(deeperControls.ofScreen, end - this.counts.deeper);
        if (most === 0 || walked.has(place)) continue;
        walked.add(place);
        await this.walkDeeper(tab, place, most);
      }
    }
  }

  private async takeNewPhone(): Promise<void> {
    this.counts.phones++;
    this.walker.path.push('a new phone is registered');
    await openRegistered(this.walker.page, this.phone);
    // The stand-ins' scans and transfers needn't take their time.
    await this.walker.page.evaluate('phone.pace.factor = 0.05');
    this.view = await this.walker.look();
    // Without routes all screens would count as one, and every way back as found.
    if (this.view.openRoutes.length === 0) throw new Error('The navigation container is no longer found.');
    this.home = this.view.route;
    await this.returnTo([this.home]);
  }

  private async walkTab(tab: Tab): Promise<void> {
    await this.goTo(tab);
    const own = await this.scrollThrough(tab);
    if (own.length === 0) throw new Error(`No way on from ${tab.place}`);
    const pressed = new Set<string>();
    for (;;) {
      // What a press has brought up may go with the next one, so it comes first.
      const newcomer = this.controlsBut([...own, ...pressed])[0]?.id;
      const id = newcomer ?? own.find((id) => !pressed.has(id));
      if (!id) return;
      if (pressed.size === bounds.controlsOfTab)
        throw new Error(`${tab.place} has more controls than a walk takes`);
      pressed.add(id);
      if (newcomer) {
        if (!(await this.pressOn(tab, id))) continue;
      } else await this.pressOwn(tab, id);
      this.counts.controls++;
      this.remember(tab, [id]);
      await this.goTo(tab);
    }
  }

  /** Where an earlier press has taken the control away, a new phone has it again. */
  private async pressOwn(tab: Tab, id: string): Promise<void> {
    if (await this.pressOn(tab, id)) return;
    await this.takeNewPhone();
    await this.insist(id, async () => {
      this.view = await this.walker.look();
      return this.pressOn(tab, id);
    });
  }

  /** False if the tab doesn't have the control. A hint or a question that covers it is put away, or waited out. */
  private async pressOn(tab: Tab, id: string): Promise<boolean> {
    let isThere = true;
    await this.insist(id, async () => {
      await this.goTo(tab);
      isThere = this.view.controls.some((control) => control.id === id);
      return !isThere || this.press(id);
    });
    return isThere;
  }

  private async walkDeeper(tab: Tab, place: string, most: number): Promise<void> {
    const pressed: string[] = [];
    const [first = '', ...further] = tab.opens.get(place) ?? [];
    while (pressed.length < most) {
      if (placeOf(this.view) !== place) {
        await this.pressOn(tab, first);
        for (const id of further) await this.press(id);
      }
      // Some screens show only once.
      if (placeOf(this.view) !== place) break;
      const [next, ...others] = this.controlsBut(pressed).filter((control) => !isRoutine(control));
      if (!next) break;
      pressed.push(next.id);
      if (await this.press(next.id)) this.counts.deeper++;
      this.remember(tab, [first, ...further, next.id]);
      await this.returnTo([tab.place, place], tab);
      if (others.length === 0 && placeOf(this.view) !== place) break;
    }
    await this.goTo(tab);
  }

  /** What asks before it signs out or deletes is only cancelled. */
  private remember({ opens }: Tab, presses: string[]): void {
    const place = placeOf(this.view);
    if (!opens.has(place) && !presses.some(isFinal)) opens.set(place, presses);
  }

  private controlsBut(ids: string[]): Control[] {
    return this.view.controls
      .filter(({ id }) => !ids.includes(id) && !this.tabs.some(({ button }) => button === id))
      .sort((one, other) => Number(isFinal(one.id)) - Number(isFinal(other.id)));
  }

  private async scrollThrough(tab: Tab): Promise<string[]> {
    const found: string[] = [];
    for (;;) {
      found.push(...this.controlsBut(found).map(({ id }) => id));
      if (found.length > bounds.controlsOfTab || !(await this.walker.page.evaluate(scrollOn))) return found;
      this.view = await this.walker.look();
      await this.goTo(tab);
    }
  }

  private async goTo(tab: Tab): Promise<void> {
    const isOnOtherTab = this.tabs.some((other) => other !== tab && other.place === placeOf(this.view));
    if (isOnOtherTab && tab.button) await this.switchTo(tab.button);
    await this.returnTo([tab.place], tab);
  }

  private async returnTo(places: string[], tab?: Tab): Promise<void> {
    const goal = { places, tab: tab?.button, home: this.home, hasBackButton: this.phone.os === 'android' };
    const view = await getBack(this.walker, this.view, goal);
    if (view) this.view = view;
    else {
      await this.takeNewPhone();
      if (tab) await this.goTo(tab);
    }
  }

  private switchTo(button: string): Promise<void> {
    return this.insist(button, async () => {
      await this.returnTo([this.view.route]);
      return this.press(button);
    });
  }

  private async press(id: string): Promise<boolean> {
    const control = this.view.controls.find((control) => control.id === id);
    const view = control && (await this.walker.press(this.view, control));
    this.view = view ?? (await this.walker.look());
    return view !== undefined;
  }

  private async insist(id: string, press: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + bounds.patience;
    while (!(await press())) {
      if (Date.now() > end) throw new Error(`${id} is out of reach on ${placeOf(this.view)}`);
    }
  }
}
