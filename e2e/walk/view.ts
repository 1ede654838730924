// biome-ignore-all lint/performance/useDomNodeTextContent: only the text that is drawn counts

export interface Control {
  role: string;
  name: string;
  /** Role and name, numbered where several share them. */
  id: string;
}

/** What the user has in front of them. */
export interface View {
  route: string;
  /** The routes that are open, also beneath the one in front. */
  openRoutes: string[];
  /** What lies over the route: a sheet or a dialog of the app, something that the phone shows, or nothing. */
  layer?: { of: 'app' | 'phone'; title: string };
  controls: Control[];
  isBlank: boolean;
  isLoading: boolean;
  /** The page waits for nothing, and nothing has moved since the frame before. */
  isAtRest: boolean;
}

/** Runs in the page, and so uses nothing outside itself. */
export async function readView(): Promise<View> {
  const { probes } = window;
  const headerHeight = 64;
  const controlRoles = 'button link checkbox radio switch tab menuitem option combobox slider search'.split(
    ' ',
  );
  const controlSelector = `button, a[href], input, textarea, select, ${controlRoles.map((role) => `[role=${role}]`)}`;

  const surface = () => [...document.querySelectorAll<HTMLElement>('dialog:modal')].at(-1);
  const isDrawn = (element: Element) => {
    const { width, height } = element.getBoundingClientRect();
    return (
      width > 1 && height > 1 && element.checkVisibility({ opacityProperty: true, visibilityProperty: true })
    );
  };
  const drawn = (selector: string) =>
    [...(surface() ?? document.body).querySelectorAll<HTMLElement>(selector)].filter(
      (element) => !element.closest('[inert]') && isDrawn(element),
    );
  const findControls = () =>
    drawn(`${controlSelector}, [tabindex="0"]`).filter(
      (control) =>
        // What can be pressed counts also where it has been given no role.
        (control.matches(controlSelector) || getComputedStyle(control).cursor === 'pointer') &&
        !control.closest('[aria-hidden=true]') &&
        !control.matches(':disabled, [aria-disabled=true]') &&
        getComputedStyle(control).pointerEvents !== 'none',
    );
  const layout = () => JSON.stringify(findControls().map((control) => control.getBoundingClientRect()));
  const words = (text: string) => text.replace(/\s+/g, ' ').trim().slice(0, 70);
  const nameOf = (element: HTMLElement) =>
    element.ariaLabel ||
    element.ariaLabelledByElements?.map((label) => label.textContent).join(' ') ||
    element.innerText ||
    (element.getAttribute('placeholder') ?? '');
  const hasText = (element: Element) =>
    [...element.childNodes].some((node) => node instanceof Text && node.data.trim());
  const hasPage = ({ contentDocument: page }: HTMLIFrameElement) =>
    page?.contentType !== 'text/html' || Boolean(page.body?.innerText.trim());

  const hadNothingPending = probes.pending.size === 0;
  const layoutBefore = layout();
  await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

  probes.controls = findControls();
  const counts = new Map<string, number>();
  const controls = probes.controls.map((element) => {
    const role = element.role ?? element.localName;
    const name = words(nameOf(element));
    const id = `${role} “${name}”`;
    const count = (counts.get(id) ?? 0) + 1;
    counts.set(id, count);
    return { role, name, id: count > 1 ? `${id} ${count}` : id };
  });

  // What has just opened takes no presses, as they may be meant for what was there before.
  const isOpening =
    controls.length === 0 &&
    drawn(controlSelector).some((control) => getComputedStyle(control).pointerEvents === 'none');

  const content = drawn('*').filter((element) =>
    element instanceof HTMLIFrameElement
      ? hasPage(element)
      : hasText(element) || element.matches('input, textarea'),
  );
  const title = words(
    surface()?.ariaLabel ?? content.find((text) => !text.closest('[aria-live]'))?.innerText ?? '',
  );
  const layerOf = surface() ? 'phone' : document.querySelector('#root[inert], #root [inert]') && 'app';
  const isOfBody = (element: Element) =>
    element.getBoundingClientRect().bottom > headerHeight &&
    !element.closest('[role=tablist], [aria-live], [aria-label="Live Support"]');

  type State = { routes: { name: string; state?: State }[] };
  const namesIn = (state?: State): string[] =>
    state?.routes.flatMap((route) => [route.name, ...namesIn(route.state)]) ?? [];
  const navigation = probes.navigation?.isReady() ? probes.navigation : undefined;

  return {
    route: navigation?.getCurrentRoute()?.name ?? 'no route',
    openRoutes: namesIn(navigation?.getRootState()),
    layer: layerOf ? { of: layerOf, title } : undefined,
    controls,
    isBlank: layerOf ? content.length === 0 : !content.some(isOfBody),
    isLoading:
      drawn('[role=progressbar]:not([aria-valuenow]), [aria-busy=true], [data-testid=loading-spinner]')
        .length > 0,
    isAtRest: !isOpening && hadNothingPending && probes.pending.size === 0 && layout() === layoutBefore,
  };
}

/** Two views with the same name are the same place. */
export const placeOf = ({ route, layer }: View): string =>
  layer ? `${route} under “${layer.title}”` : route;
