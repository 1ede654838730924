import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { appOfTenant } from './phone/tenantApps';

export interface WhitelabelConstants {
  /** The key of this build's tenant; the config layer judges whether it exists. */
  whitelabel: string;
  /** The app's long display name. */
  longName: string;
  companionAppName: string;
}

/** A build without the app's own native part takes the tenant from its Expo configuration. */
function tenantOfBuild(): string {
  if (isSimulated) return process.env.TENANT ?? 'qb3';
  const { default: constants } = require('expo-constants') as typeof import('expo-constants');
  return String(constants.expoConfig?.extra?.tenant ?? 'qb3');
}

export const Whitelabel: WhitelabelConstants =
  nativeModule<WhitelabelConstants>('Whitelabel') ?? appOfTenant(tenantOfBuild());
