import type { NavigationState, PartialState } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { RouteName, RouteParams } from '@/config/routes';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { navigationActions } from '@/services/navigation/navigationState';
import { Providers } from './draw';
import { settled } from './settled';
import { type Start, startApp } from './startApp';

interface Opening<Name extends RouteName> extends Start {
  route?: Name;
  params?: RouteParams[Name];
  /** The routes of the nested navigators that lead to it. */
  via?: RouteName | readonly RouteName[];
  /** In place of the one that the app would choose. Except for the tabs, it starts with `route` or the first of `via`. */
  navigator?: keyof typeof navigationActions;
}

/** Draws the whole app, lets it choose its first screen, and goes on to the route. */
export async function openApp<Name extends RouteName>(opening: Opening<Name> = {}) {
  const { route, params, via = [], navigator, ...start } = opening;
  const app = await startApp(start);
  const steps = [via].flat().map((name): [RouteName, object?] => [name]);
  if (route) steps.push([route, params]);

  if (navigator) {
    const [initialRoute, initialParams] = (navigator !== 'tabs' && steps[0]) || [];
    app.store.dispatch(navigationActions[navigator]({ initialRoute, initialParams }));
    // Not every navigator hands its first parameters on to the screen.
    if (initialRoute && !initialParams) steps.shift();
  }
  const { UIRoot } = await import('@/app/UIRoot');
  await render(
    <Providers app={app}>
      <UIRoot />
    </Providers>,
  );
  await settled();
  for (const [name, given] of steps) await open(name, given);
  return app;
}

type State = NavigationState | PartialState<NavigationState> | undefined;

const namesIn = (state: State): string[] =>
  state ? [...(state.routeNames ?? []), ...state.routes.flatMap((route) => namesIn(route.state))] : [];
const knownRoutes = () => (navigationRef.isReady() ? namesIn(navigationRef.getRootState()) : []);

async function open(name: RouteName, params?: object): Promise<void> {
  const before = knownRoutes();
  await settled(() => (navigate as (name: RouteName, params?: object) => void)(name, params));
  if ([...before, ...knownRoutes()].includes(name)) return;
  throw new Error(
    `"${name}" can't be reached from "${currentRoute().name}". Does it need \`registered\`, \`via\` or \`navigator\`?`,
  );
}

/** Opens a route as a screen would, also one of another tab. */
export const goTo = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) => open(name, params);

export const goBack = () => settled(() => navigationRef.goBack());

export function currentRoute(): { name?: string; params?: object } {
  const { name, params } = (navigationRef.isReady() && navigationRef.getCurrentRoute()) || {};
  return { name, params };
}
