import { bounds } from './bounds';
import { isEverywhere, isFinal, isRefusal, rankAsWayOut } from './controls';
import { type Control, placeOf, type View } from './view';
import type { Walker } from './Walker';

interface Goal {
  /** Any of them will do. */
  places: string[];
  /** The button of their tab. */
  tab?: string;
  /** The route that the app opens with. */
  home: string;
  hasBackButton: boolean;
}

interface Way {
  /** None for Android's back button. */
  control?: Control;
  /** The cheapest is tried first, and each try adds one. */
  cost: number;
}

/** Meant to stay: a repair customer shows the failed tests to the store's staff, also after a restart. */
const isEndOfFlow = (view: View) =>
  placeOf(view) === 'GroupTestSummaryScreen' && view.controls.every(isEverywhere);

/**
 * Gets back as a user would: by what says so, then by the tab's button, and else by going on. Answers nothing where
 * the app has left its home screen for good, as after a sign-out, and has shown a way on from there; and at the end
 * of a flow.
 */
export async function getBack(walker: Walker, start: View, goal: Goal): Promise<View | undefined> {
  const tried: string[] = [];
  const hasLeftHome = ({ openRoutes }: View) => !openRoutes.includes(goal.home);
  let view = start;
  while (!goal.places.includes(placeOf(view))) {
    if (isEndOfFlow(view)) return;
    const before = view;
    const nameOf = ({ control }: Way) => `${placeOf(before)} ${control?.id}`;
    const costOf = (way: Way) => way.cost + tried.filter((name) => name === nameOf(way)).length;
    const [way] = waysFrom(view, goal, tried.length > 0).sort((one, other) => costOf(one) - costOf(other));
    if (!way || tried.length === bounds.pressesToGetBack) {
      throw new Error(`No way on or back from ${placeOf(start)}; the walk ended on ${placeOf(view)}`);
    }
    tried.push(nameOf(way));
    view = way.control
      ? ((await walker.press(view, way.control)) ?? (await walker.look()))
      : await walker.pressBack(view);
    if (hasLeftHome(before) && hasLeftHome(view) && view.route !== before.route) return;
  }
  return view;
}

function waysFrom({ controls, layer }: View, { tab, hasBackButton }: Goal, isLeaving: boolean): Way[] {
  const isOfPhone = layer?.of === 'phone';
  const costOf = (control: Control) => {
    if (control.id === tab) return 0.8;
    // Whoever is asked whether they really want to leave says yes.
    if (isLeaving && isOfPhone && isRefusal(control)) return 0.95;
    return 0.9 * rankAsWayOut(control);
  };
  const ways = controls
    .filter((control) => !isEverywhere(control) && !isFinal(control.id))
    .filter(({ role, id }) => role !== 'tab' || id === tab)
    .map((control) => ({ control, cost: costOf(control) }));
  return hasBackButton && !isOfPhone ? [{ cost: 0 }, ...ways] : ways;
}
