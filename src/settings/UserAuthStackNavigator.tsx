/*
 * Puts the registration routes and the password reset routes into one native stack, so both flows
 * share the default header options and a single back history.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PasswordResetStack } from '@/Registration/PasswordResetStack';
import { UserAuthStack } from '@/Registration/UserAuthStack';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';

const Stack = createNativeStackNavigator();

export const UserAuthStackNavigator = () => (
  <Stack.Navigator screenOptions={useDefaultScreenOptions()}>
    {routeScreens(Stack, UserAuthStack)}
    {routeScreens(Stack, PasswordResetStack)}
  </Stack.Navigator>
);
