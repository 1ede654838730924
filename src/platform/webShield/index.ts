import { nativeModule } from '../native/nativeModule';
import { doesNothing } from '../native/unavailable';
import { nativeName } from './available';

/** The iPhone's VPN profile that keeps dangerous pages away. */
export interface WebShieldModule {
  removeVPNProfile(): Promise<void>;
}

export const WebShield: WebShieldModule = nativeModule<WebShieldModule>(nativeName) ?? {
  removeVPNProfile: doesNothing,
};
