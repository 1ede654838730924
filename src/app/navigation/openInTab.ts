import type { NavigationAction } from '@react-navigation/native';
import type { NestedParams, RouteName } from '@/config/routes';
import { crashReporter } from '@/platform/crashReporter';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';

/** The names of the tabs that the user has, with the one in front first. */
function shownTabs(): RouteName[] {
  if (!navigationRef.isReady()) return [];
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === 'DefaultTabNavigator')?.state;
  const names = tabs?.routes.map(({ name }) => name as RouteName) ?? [];
  const front = tabs?.index ?? 0;
  return [...names.slice(front), ...names.slice(0, front)];
}

/** Closes what stands over the tabs. Back leads to the tab's first screen. Says whether the user has that tab. */
export function openInTab(tab: RouteName, screen: RouteName, params?: object): boolean {
  if (!shownTabs().includes(tab)) return false;
  navigate('DefaultTabNavigator', {
    screen: tab,
    params: { screen, params, initial: false, pop: true },
  } as NestedParams);
  return true;
}

/**
 * The library's `navigate` finds only what lies around the current screen. What it doesn't find is looked for in the
 * tabs, also in those that haven't been opened yet.
 */
export async function findInTabs({ type, payload }: NavigationAction): Promise<void> {
  if (type !== 'NAVIGATE') return logUnhandled(type);
  const { name, params } = payload as { name: RouteName; params?: object };
  const tabs = shownTabs();
  if (tabs.includes(name)) return navigate('DefaultTabNavigator', { screen: name, params } as NestedParams);
  if (tabs.length === 0) return logUnhandled(name);

  const { hasScreen } = await import('../tabs/hasScreen');
  for (const tab of tabs) {
    if (await hasScreen(tab, name)) return void openInTab(tab, name, params);
  }
  logUnhandled(name);
}

/** To the user it is a press that does nothing. */
const logUnhandled = (what: string) => crashReporter.log(`Unhandled navigation: ${what}`);
