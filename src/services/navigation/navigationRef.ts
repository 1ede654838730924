import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName, RouteParams } from '../../config/routes';

/** The navigation container, for code outside screens. Empty until the container is mounted. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

export function navigate<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void {
  if (!navigationRef.isReady()) return;
  // The library types a route's parameters as a tuple that generic code can't build.
  (navigationRef.navigate as (name: string, params?: object, options?: { pop: boolean }) => void)(
    name,
    params,
    { pop: true },
  );
}

export async function GlobalNavigate<Name extends RouteName>(
  name: Name,
  params?: RouteParams[Name],
): Promise<void> {
  navigate(name, params);
}
