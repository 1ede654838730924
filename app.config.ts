import type { ExpoConfig } from 'expo/config';
import { withInfoPlist, withMainActivity } from 'expo/config-plugins';
import { DYNAMIC_LINK_HOSTS } from './src/config/dynamicLinkHosts.ts';
import { tenantIdentities } from './src/platform/whitelabel/tenantIdentities.ts';
import { brandColor } from './src/ui/theme/tenantColors.ts';

/** One native app for each tenant: `TENANT=home npx expo prebuild --no-install`. */
const tenant = process.env.TENANT ?? 'qb3';
const identity = Object.entries(tenantIdentities).find(([key]) => key === tenant)?.[1];
if (!identity) {
  throw new Error(
    `There is no tenant "${tenant}". TENANT is one of: ${Object.keys(tenantIdentities).join(', ')}`,
  );
}

const background = brandColor(tenant);
const scheme = identity.deepLinkSchema.replace('://', '');
const applicationId = `com.quenby.${tenant.toLowerCase()}`;

const buildNumber = Number(process.env.BUILD_NUMBER ?? 1);
if (!Number.isSafeInteger(buildNumber) || buildNumber < 1) {
  throw new Error(`BUILD_NUMBER is a whole number from 1 on, not "${process.env.BUILD_NUMBER}"`);
}

const languages = ['en', 'de', 'es', 'es-ES', 'fr', 'it', 'ja', 'pt', 'zh'];

/** Only the two editions that serve many carriers have links on the web. */
const linkHost = DYNAMIC_LINK_HOSTS[['home', 'qb3'].indexOf(tenant)];

/** Whether the build has a vendor's SDK. A store refuses an app that declares what nothing in it uses. */
const hasSdk = (vendor: 'BACKUP' | 'WIFI_SECURITY') => process.env[`${vendor}_SDK`] === 'true';
const hasBackup = hasSdk('BACKUP');

const backupPermissions = [
  'ACCESS_MEDIA_LOCATION',
  'GET_ACCOUNTS',
  'MANAGE_EXTERNAL_STORAGE',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_AUDIO',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'READ_PHONE_STATE',
  'WRITE_CONTACTS',
  // Only this tenant backs up messages and the call log.
  ...(tenant === 'qb3' ? ['READ_CALL_LOG', 'READ_SMS', 'RECEIVE_MMS', 'RECEIVE_SMS', 'WRITE_CALL_LOG'] : []),
];

/** Android tells a network's name only with the location. */
const wifiSecurityPermissions = [
  'ACCESS_BACKGROUND_LOCATION',
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
];

// What the app asks for. A feature adds its own to these three.
const androidPermissions = [
  'CAMERA',
  'POST_NOTIFICATIONS',
  // Before Android 10, the camera's pictures need it.
  'WRITE_EXTERNAL_STORAGE',
  ...(hasBackup ? backupPermissions : []),
  ...(hasSdk('WIFI_SECURITY') ? wifiSecurityPermissions : []),
];
/** By the names that react-native-permissions gives its handlers; the others answer "unavailable". */
const iosPermissions = ['Camera', 'Notifications', ...(hasBackup ? ['Contacts', 'PhotoLibrary'] : [])];
const usageTexts: Partial<Record<`NS${string}UsageDescription`, string>> = {
  NSCameraUsageDescription:
    'The camera takes pictures of your purchase receipts, and for the pages that you open.',
  // A long press on a page's picture offers it.
  NSPhotoLibraryAddUsageDescription: 'You can save pictures from the pages that you open.',
  // Some pages of the app can record a video.
  NSMicrophoneUsageDescription: 'The microphone records the sound of the videos that you take for a page.',
  NSPhotoLibraryUsageDescription: hasBackup
    ? 'Secure Backup backs up your photos and videos, and you can choose pictures of your purchase receipts.'
    : 'You can choose pictures of your purchase receipts.',
  ...(hasBackup && { NSContactsUsageDescription: 'Secure Backup backs up and restores your contacts.' }),
};

/** Libraries and the project's template would declare these; they stay out unless the app asks for them. */
const broughtAlong = [
  'CAMERA',
  'DOWNLOAD_WITHOUT_NOTIFICATION',
  'READ_EXTERNAL_STORAGE',
  'READ_PHONE_STATE',
  'RECORD_AUDIO',
  'SYSTEM_ALERT_WINDOW',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'WRITE_EXTERNAL_STORAGE',
];

const inFull = (permission: string) => `android.permission.${permission}`;
const faceIDPermission = usageTexts.NSFaceIDUsageDescription ?? false;

const config: ExpoConfig = {
  name: identity.whiteLabelName,
  slug: 'device-care',
  version: '6.0.0',
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: tenant === 'qb3' ? 'automatic' : 'light',
  icon: `./assets/icons/${tenant}.png`,
  android: {
    package: applicationId,
    versionCode: buildNumber,
    // What is stored holds the user's e-mail address and phone number.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: background },
    // Without the firm's own file the phone gets no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    permissions: androidPermissions.map(inFull),
    blockedPermissions: broughtAlong.filter((name) => !androidPermissions.includes(name)).map(inFull),
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: linkHost }],
          },
        ]
      : [],
  },
  ios: {
    bundleIdentifier: applicationId,
    buildNumber: String(buildNumber),
    supportsTablet: false,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    // The app asks before it opens a link, also one of its own.
    infoPlist: { LSApplicationQueriesSchemes: [scheme, 'findmy', 'fmip1'], ...usageTexts },
  },
  web: { bundler: 'metro', output: 'single', favicon: `./assets/icons/${tenant}.png` },
  plugins: [
    ['expo-splash-screen', { backgroundColor: background, image: './assets/splash.png', imageWidth: 180 }],
    // None of them is written from right to left.
    ['expo-localization', { supportedLocales: languages, supportsRTL: false }],
    ['expo-secure-store', { faceIDPermission }],
    ['expo-local-authentication', { faceIDPermission }],
    [
      'expo-image-picker',
      {
        // Without their usage texts this takes the camera and the microphone from Android too.
        cameraPermission: usageTexts.NSCameraUsageDescription ?? false,
        microphonePermission: usageTexts.NSMicrophoneUsageDescription ?? false,
        photosPermission: usageTexts.NSPhotoLibraryUsageDescription ?? false,
      },
    ],
    // Android draws only the outline of a notice's icon: the app's own would be a plain spot.
    [
      'expo-notifications',
      { icon: './assets/splash.png', color: background, enableBackgroundRemoteNotifications: true },
    ],
    ['react-native-permissions', { iosPermissions }],
    'expo-web-browser',
  ],
  experiments: { chunking: { mode: 'granular' } },
  extra: { tenant },
};

/** The task manager asks for periodic runs in the background; the app wakes only for push messages. */
const withoutPeriodicRuns = withInfoPlist(config, (plist) => {
  const modes = plist.modResults.UIBackgroundModes as string[] | undefined;
  plist.modResults.UIBackgroundModes = modes?.filter((mode) => mode !== 'fetch');
  return plist;
});

/**
 * Who comes back to an app that Android had ended isn't led to the old link, shortcut or notice once more. A new link
 * or shortcut comes right after the start, when no script hears it yet, and so takes the place of the old one. Scripts
 * that run hear it themselves, and those that a new language starts in their place have nothing to open.
 */
export default withMainActivity(withoutPeriodicRuns, ({ modResults, ...activity }) => {
  const contents = modResults.contents.replace(
    'super.onCreate(null)',
    `val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent()
    reactHost?.addBeforeDestroyListener { startWith(android.content.Intent()) }
    $&
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (reactHost?.currentReactContext?.hasActiveReactInstance() != true) startWith(intent)
    super.onNewIntent(intent)
  }

  private fun startWith(intent: android.content.Intent) {
    setIntent(intent)
    expo.modules.quickactions.QuickActionsSingleton.launchAction =
      expo.modules.quickactions.ExpoQuickActionsModule.convertShortcutIntent(intent)`,
  );
  return { ...activity, modResults: { ...modResults, contents } };
});
