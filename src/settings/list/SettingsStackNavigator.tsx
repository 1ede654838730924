/*
 * Joins the settings screens and those of electronic consent in one native stack that starts at
 * Settings.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { SettingsStack } from '../SettingsStack';

const Stack = createNativeStackNavigator();

export const SettingsStackNavigator = () => (
  <Stack.Navigator initialRouteName="Settings" screenOptions={useDefaultScreenOptions()}>
    {routeScreens(Stack, SettingsStack)}
    {routeScreens(Stack, ElectronicConsentStack)}
  </Stack.Navigator>
);
