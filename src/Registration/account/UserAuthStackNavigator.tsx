/*
 * Puts the account routes and the password reset into one stack, so that a reset can open on top
 * of the sign-in form.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { PasswordResetStack } from '../PasswordResetStack';
import { UserAuthStack } from './UserAuthStack';

/**
 * Made once, outside the component: a new stack at each render would remount its screens and lose
 * their state.
 */
const Stack = createNativeStackNavigator();

export const UserAuthStackNavigator = () => (
  <Stack.Navigator screenOptions={useDefaultScreenOptions()}>
    {routeScreens(Stack, UserAuthStack)}
    {routeScreens(Stack, PasswordResetStack)}
  </Stack.Navigator>
);
