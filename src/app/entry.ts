import './globalErrorHandler';
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { whitelabel } from '@/config/nativeTenantValues';
import { isTenantKey, UnknownTenantError } from '@/config/tenantKey';
import { whenTextsAreReady } from '@/localization/deviceCatalogues';
import { StartFailure } from './StartFailure';

if (isTenantKey(whitelabel)) {
  // Many modules look their texts up while they load, so they load once the device's language is there.
  whenTextsAreReady(() => require('./start'));
} else {
  const { message } = new UnknownTenantError(whitelabel);
  registerRootComponent(() => createElement(StartFailure, { message }));
}
