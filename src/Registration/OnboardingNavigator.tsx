/*
 * Mounts the navigator of the first run, with the onboarding screens, the web view screens and
 * whatever routes the app adds. It opens on the carrier selection unless the caller names another
 * route. The onboarding components are also handed to usePreloading.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName } from '@/config/routes';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';
import { usePreloading } from '@/ui/navigation/usePreloading';
import { WebviewStack } from '@/ui/web/WebviewStack';
import { OnboardingStack } from './OnboardingStack';

/**
 * Made once, outside the component: a new navigator on each render would be a new component type,
 * and React would drop the mounted screens with their state.
 */
const Stack = createNativeStackNavigator();

interface OnboardingNavigatorProps {
  /**
   * Has to be the name of a route that is mounted below, from otherRoutes or the other two groups.
   */
  initialRoute?: RouteName;
  initialParams?: object;
  /** What the app mounts beside the first run's own screens. */
  otherRoutes?: RouteGroup;
}

export function OnboardingNavigator({
  initialRoute = 'CarrierSelectionScreen',
  initialParams,
  otherRoutes = [],
}: OnboardingNavigatorProps) {
  const onboarding = OnboardingStack({ initialParams });
  usePreloading(onboarding.map(({ component }) => component));
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={useDefaultScreenOptions()}>
      {routeScreens(Stack, onboarding)}
      {routeScreens(Stack, WebviewStack)}
      {routeScreens(Stack, otherRoutes)}
    </Stack.Navigator>
  );
}
