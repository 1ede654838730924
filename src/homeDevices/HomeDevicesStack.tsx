/*
 * Declares the screens for the connected devices as two route groups, with their titles and header
 * options. Each screen is given to `lazyScreen` as an import function together with the name of
 * its component.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { localize } from '@/localization/localize';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');
const wifiScanOptions = { title: title('Wi-Fi Scan') };

/**
 * Shared by the chooser and, through a spread, by the carousel, so a change here reaches both. The
 * carousel clears `headerRight` after the spread and sets its own menu from inside the screen.
 */
export const myDevicesOptions: NativeStackNavigationOptions = {
  title: title('My Devices'),
  headerBackTitle: localize('BUTTON')('Back'),
  headerRight: () => <SettingsButton />,
};

export const DeviceChooserScreen = lazyScreen(
  () => import('./chooser/DeviceChooserScreen'),
  'DeviceChooserScreen',
);

/** The connected devices of a home, as the gateway keeps them. */
export const HomeDevicesStack: RouteGroup = [
  {
    name: 'DeviceCarouselScreen',
    component: lazyScreen(() => import('./carousel/DeviceCarouselScreen'), 'DeviceCarouselScreen'),
    // The screen brings its menu in place of the settings button.
    options: { ...myDevicesOptions, headerRight: undefined },
  },
  {
    name: 'WifiScanScreen',
    component: lazyScreen(() => import('./scan/WifiScanScreen'), 'WifiScanScreen'),
    options: wifiScanOptions,
  },
  {
    name: 'ManualAddScreen',
    component: lazyScreen(() => import('./manualAdd/ManualAddScreen'), 'ManualAddScreen'),
    options: { title: title('Add Manually') },
  },
  { name: 'DeviceChooserScreen', component: DeviceChooserScreen, options: myDevicesOptions },
];

/**
 * A group of its own, so it can be mounted without the device screens; its title is the one of
 * `WifiScanScreen`.
 */
export const WifiScanPromptScreenStack: RouteGroup = [
  {
    name: 'WifiScanPromptScreen',
    component: lazyScreen(() => import('./scan/WifiScanPromptScreen'), 'WifiScanPromptScreen'),
    options: wifiScanOptions,
  },
];
