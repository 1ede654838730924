/*
 * Builds a native stack that opens on the landing screen and takes its routes from two route
 * groups. Headers are off by default here, so a route shows one only when its own options turn it
 * on, as `BundleSelectionScreen` does.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DevMenuScreen } from '@/diagnostics/DevMenuScreen';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { DynamicBundleStack } from './DynamicBundleStack';

const Stack = createNativeStackNavigator();

/** Stands before the tabs until a user of the experiment has chosen. */
export const DynamicBundleNavigator = () => (
  <Stack.Navigator
    initialRouteName="DynamicBundleLandingScreen"
    screenOptions={{ ...useDefaultScreenOptions(), headerShown: false }}
  >
    {routeScreens(Stack, DynamicBundleStack)}
    {routeScreens(Stack, DevMenuScreen)}
  </Stack.Navigator>
);
