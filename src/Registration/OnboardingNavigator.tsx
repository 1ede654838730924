import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RouteName } from '@/config/routes';
import { DevMenuScreen } from '@/diagnostics/DevMenuScreen';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { usePreloading } from '@/ui/navigation/usePreloading';
import { WebviewStack } from '@/ui/web/WebviewStack';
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
      {routeScreens(Stack, DevMenuScreen)}
    </Stack.Navigator>
  );
}
