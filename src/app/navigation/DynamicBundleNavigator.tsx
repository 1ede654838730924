import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { DevMenuScreen } from '../dev/DevMenuScreen';

const Stack = createNativeStackNavigator();

/** Stands before the tabs until a user of the experiment has chosen. */
export const DynamicBundleNavigator = () => (
  <Stack.Navigator
    initialRouteName="DynamicBundleLandingScreen"
    screenOptions={{
      ...useDefaultScreenOptions(),
      headerShown: false,
      // These screens put their buttons at their lower edge, which elsewhere the tab bar keeps above the phone's own bar.
      contentStyle: { paddingBottom: useSafeAreaInsets().bottom },
    }}
  >
    {routeScreens(Stack, DynamicBundleStack)}
    {routeScreens(Stack, DevMenuScreen)}
  </Stack.Navigator>
);
