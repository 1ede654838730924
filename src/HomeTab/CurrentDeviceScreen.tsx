/*
 * Binds the general device view to the device that a hook returns, so ViewRoot gets it as a plain
 * prop, and gives the navigator the title, back label and settings button of the screen.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { localize } from '@/localization/localize';
import { useSynthesizedDevice } from '@/services/devices/useSynthesizedDevice';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { ViewRoot } from './device/ViewRoot';

export const currentDeviceScreenOptions: NativeStackNavigationOptions = {
  title: localize('TITLE')('My Device'),
  headerBackTitle: localize('BUTTON')('Back'),
  headerRight: () => <SettingsButton />,
};

/** The phone that runs the app. */
export const CurrentDeviceScreen = () => <ViewRoot device={useSynthesizedDevice()} />;
