import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { insets } from '@/ui/modal/insets';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { DevMenuScreen } from '../dev/DevMenuScreen';

const Stack = createNativeStackNavigator();

/** These screens put their buttons at their lower edge, which elsewhere the tab bar keeps above the phone's own bar. */
const contentStyle = { paddingBottom: insets.bottom };

/** Stands before the tabs until a user of the experiment has chosen. */
export const DynamicBundleNavigator = () => (
  <Stack.Navigator
    initialRouteName="DynamicBundleLandingScreen"
    screenOptions={{ ...useDefaultScreenOptions(), headerShown: false, contentStyle }}
  >
    {routeScreens(Stack, DynamicBundleStack)}
    {routeScreens(Stack, DevMenuScreen)}
  </Stack.Navigator>
);
