/*
 * Builds one stack from imported route groups and starts it at the prompt for the scan, so that
 * devices, settings and support can be reached without the tabs.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { HomeDevicesStack, WifiScanPromptScreenStack } from '@/homeDevices/HomeDevicesStack';
import { SettingsStack } from '@/settings/SettingsStack';
import { TechSupportNavigatorScreen } from '@/techSupport/TechSupportNavigatorScreen';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { DevMenuScreen } from '../dev/DevMenuScreen';

const Stack = createNativeStackNavigator();

/**
 * An entry may itself be a list, hence the flat() below. One of them has to bring the initial
 * route, WifiScanPromptScreen.
 */
const groups = [
  WifiScanPromptScreenStack,
  HomeDevicesStack,
  SettingsStack,
  TechSupportNavigatorScreen,
  DevMenuScreen,
];

/** Offers the scan of the home network in place of the tabs. */
export const WifiScanStackNavigator = () => (
  <Stack.Navigator initialRouteName="WifiScanPromptScreen" screenOptions={useDefaultScreenOptions()}>
    {routeScreens(Stack, groups.flat())}
  </Stack.Navigator>
);
