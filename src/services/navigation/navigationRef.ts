import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteArguments, RouteName, RouteParams } from '@/config/routes';

/** The navigation container, for code outside screens. Empty until the container is mounted. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** The library types a route's parameters as a tuple that generic code can't build. */
export type LibraryNavigate = (name: string, params?: object, options?: { pop: boolean }) => void;

/** Opens a route; when it is already open, goes back to it. So it is with the screen that `params` name inside it. */
export function openRoute(libraryNavigate: LibraryNavigate, name: string, params?: object): void {
  libraryNavigate(name, params && 'screen' in params ? { pop: true, ...params } : params, { pop: true });
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>): void {
  if (navigationRef.isReady()) openRoute(navigationRef.navigate as LibraryNavigate, name, params);
}

/** @offered `navigate`, for callers that want a promise. */
export async function GlobalNavigate<Name extends RouteName>(
  name: Name,
  ...params: RouteArguments<Name>
): Promise<void> {
  navigate(name, ...params);
}
