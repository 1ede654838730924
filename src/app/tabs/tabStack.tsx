import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName } from '@/config/routes';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { useDefaultTabScreenOptions } from '@/ui/header/useDefaultTabScreenOptions';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';

const Stack = createNativeStackNavigator();

/** The stack of one tab: the settings button stands in every header. */
export function TabStack({
  initialRoute,
  groups,
}: {
  initialRoute: RouteName;
  groups: readonly RouteGroup[];
}) {
  const options = { ...useDefaultScreenOptions(), ...useDefaultTabScreenOptions() };
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={options}>
      {groups.flatMap((group) => routeScreens(Stack, group))}
    </Stack.Navigator>
  );
}
