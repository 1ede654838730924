import type { ExpoConfig } from 'expo/config';
import { tenantIdentities } from './src/config/tenantIdentities.ts';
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
const applicationId = `com.quenby.${tenant.toLowerCase()}`;

const config: ExpoConfig = {
  name: identity.whiteLabelName,
  slug: 'device-care',
  version: '6.0.0',
  scheme: identity.deepLinkSchema.replace('://', ''),
  orientation: 'portrait',
  userInterfaceStyle: tenant === 'qb3' ? 'automatic' : 'light',
  icon: `./assets/icons/${tenant}.png`,
  android: {
    package: applicationId,
    // What is stored holds the user's e-mail address and phone number.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: background },
  },
  ios: { bundleIdentifier: applicationId, supportsTablet: false },
  web: { bundler: 'metro', output: 'single', favicon: `./assets/icons/${tenant}.png` },
  plugins: [
    ['expo-splash-screen', { backgroundColor: background, image: './assets/splash.png', imageWidth: 180 }],
    'expo-localization',
    'expo-secure-store',
    'expo-web-browser',
  ],
  experiments: { chunking: { mode: 'granular' } },
  extra: { tenant },
};

export default config;
