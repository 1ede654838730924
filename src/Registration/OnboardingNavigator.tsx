import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { notYetBuilt } from '../app/notYetBuilt';
import type { RouteName } from '../config/routes';
import { WebviewStack } from '../settings/webView/WebviewStack';
import { useDefaultScreenOptions } from '../ui/header/useDefaultScreenOptions';
import { routeScreens } from '../ui/navigation/routeGroup';
import { usePreloading } from '../ui/navigation/usePreloading';
import { OnboardingStack } from './OnboardingStack';

const Stack = createNativeStackNavigator();

interface OnboardingNavigatorProps {
  initialRoute?: RouteName;
  initialParams?: object;
}

export function OnboardingNavigator({
  initialRoute = 'CarrierSelectionScreen',
  initialParams,
}: OnboardingNavigatorProps) {
  const onboarding = OnboardingStack({ initialParams });
  usePreloading(onboarding);
  return (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={useDefaultScreenOptions()}>
      {routeScreens(Stack, onboarding)}
      {routeScreens(Stack, WebviewStack)}
      {routeScreens(Stack, notYetBuilt('DevMenuScreen'))}
    </Stack.Navigator>
  );
}
