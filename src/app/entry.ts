import './globalErrorHandler';
// Keeps the splash screen before there is a first view, which would take it away.
import '@/platform/splashScreen';
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { lacksSecureServers } from '@/config/environment';
import { whitelabel } from '@/config/nativeTenantValues';
import { isTenantKey, UnknownTenantError } from '@/config/tenantKey';
import { whenTextsAreReady } from '@/localization/deviceCatalogues';
import { startOnPhone } from '@/platform/desk';
import { StartFailure } from './StartFailure';

const refuseToStart = (message: string) =>
  registerRootComponent(() => createElement(StartFailure, { message }));

startOnPhone(() => {
  if (!isTenantKey(whitelabel)) {
    refuseToStart(new UnknownTenantError(whitelabel).message);
  } else if (lacksSecureServers()) {
    refuseToStart('This build has no https servers. Set EXPO_PUBLIC_SERVERS and build the app again.');
  } else {
    // Many modules look their texts up while they load, so they load once the device's language is there.
    whenTextsAreReady(() => require('./start'));
  }
});
