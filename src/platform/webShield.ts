import { nativeModule } from './phone/nativeModule';
import { standIn } from './phone/standIn';

/** The iPhone's VPN profile that keeps dangerous pages away. */
export interface WebShieldModule {
  removeVPNProfile(): Promise<void>;
}

const neverInstalled = () => undefined;

export const WebShield: WebShieldModule =
  nativeModule<WebShieldModule>('RNWebShield') ??
  standIn('RNWebShield', { removeVPNProfile: neverInstalled });
