import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { noHeader } from '@/ui/header/noHeader';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { DevMenuScreen } from '../dev/DevMenuScreen';

const Stack = createNativeStackNavigator();

/** Stands before the tabs until a user of the experiment has chosen. */
export function DynamicBundleNavigator() {
  const options = useDefaultScreenOptions();
  return (
    <Stack.Navigator
      initialRouteName="DynamicBundleLandingScreen"
      screenOptions={({ route }) => ({
        ...options,
        // The others have a header, or a dark picture, behind the phone's clock.
        ...(route.name === 'ServiceSelectionScreen' ? noHeader : { headerShown: false }),
      })}
    >
      {routeScreens(Stack, DynamicBundleStack)}
      {routeScreens(Stack, DevMenuScreen)}
    </Stack.Navigator>
  );
}
