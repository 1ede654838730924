/*
 * Turns route groups into the screens of one native stack, with header options common to the tab.
 * All tabs share the Stack object, yet each rendered navigator keeps its own history.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { RouteName } from '@/config/routes';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { useDefaultTabScreenOptions } from '@/ui/header/useDefaultTabScreenOptions';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';

const Stack = createNativeStackNavigator();

/** The stack of one tab: the settings button stands in every header. */
export function TabStack({
  initialRoute,
  groups,
  screenOptions,
}: {
  initialRoute: RouteName;
  groups: readonly RouteGroup[];
  screenOptions?: NativeStackNavigationOptions;
}) {
  // Later spreads win: the tab defaults override the general ones, and the caller's screenOptions
  // override both.
  const options = { ...useDefaultScreenOptions(), ...useDefaultTabScreenOptions(), ...screenOptions };
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={options}>
      {groups.flatMap((group) => routeScreens(Stack, group))}
    </Stack.Navigator>
  );
}
