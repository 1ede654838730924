import Constants from 'expo-constants';
import { nativeModule } from '../native/nativeModule';
import { appOfTenant } from './tenantApps';

export interface WhitelabelConstants {
  /** The key of this build's tenant; the config layer judges whether it exists. */
  whitelabel: string;
  /** The app's long display name. */
  longName: string;
  companionAppName: string;
}

/** A build without the app's own native part takes the tenant from its Expo configuration. */
export const Whitelabel: WhitelabelConstants =
  nativeModule<WhitelabelConstants>('Whitelabel') ??
  appOfTenant(String(Constants.expoConfig?.extra?.tenant ?? 'qb3'));
