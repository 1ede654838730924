/*
 * Holds the texts of the location permission screen and of the alerts around it. They are
 * localized once, when the module loads, and the app's name is filled in where a text has a place
 * for it.
 */
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');
/**
 * The key must match the {{appName}} placeholder in the texts, in every translation too.
 */
const app = { appName: longName };

export const permissionTitle = title('{{appName}} requires an additional permission', app);
export const permissionName = title('Location Permission');
/**
 * The space at the end matters: the description follows directly within the same paragraph.
 */
export const permissionDescriptionInBold = label('Why does {{appName}} request this permission? ', app);
/**
 * Serves twice: as the screen's first button when the location is already held, and as the action
 * of the background location alert.
 */
export const primaryButtonText = label('Go to settings');
export const allowText = label('Allow');
export const secondaryButtonText = button('No thanks');
export const permissionRequiredString = label('Permission Required');
export const settingsString = button('SETTINGS');
export const closeString = button('CLOSE');

/**
 * For users who already granted the location, so it asks for "all the time".
 */
export const permissionDescription = label(
  'So that the app can access your Wi-Fi network details to detect weak Wi-Fi settings.\n\nAllow {{appName}} to access your location "all the time" so we can scan Wi-Fi networks you connect to for vulnerabilities. Tapping "No thanks" will make the Wi-Fi Security feature unreliable.',
  app,
);
/**
 * For users without the permission: it leaves out "all the time", since the ordinary location has
 * to be granted first.
 */
export const permissionDescriptionNewUser = label(
  'So that the app can access your Wi-Fi network details to detect weak Wi-Fi settings.\n\nAllow {{appName}} to access your location so we can scan Wi-Fi networks you connect to for vulnerabilities. Tapping "No thanks" will make the Wi-Fi Security feature unreliable.',
  app,
);
/**
 * Shown when the location is blocked, and also when the background location was requested before.
 */
export const permissionRequiredDescription = label(
  "{{appName}} requires Location permission to scan your network. Give permission from the Permissions screen—here's how: \n\n1. Tap Settings\n2. Tap Permissions\n3. Enable Location permission",
  app,
);
export const bgLocationPermissionAlertDescription = label(
  'Allow {{appName}} to access your location "all the time" from app settings so we can scan Wi-Fi networks you connect to for vulnerabilities when the app is closed.',
  app,
);
