/*
 * Keeps the navigation container in a module variable, so that code without a navigation hook can
 * open routes.
 */
import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { RouteName, RouteParams } from '@/config/routes';
import { type LibraryNavigate, openRoute } from '@/services/navigation/navigationRef';

type Container = NavigationContainerRefWithCurrent<RouteParams>;

let container: Container | undefined;

export function registerNavigationWrapper(reference: Container): void {
  container = reference;
}

/** Opens a route from outside any screen. Without a mounted container nothing happens. */
export function globalNavigate<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void {
  // Covers both the time before registration and that before the container is ready; a call made
  // then is dropped, not queued.
  if (container?.isReady()) openRoute(container.navigate as LibraryNavigate, name, params);
}
