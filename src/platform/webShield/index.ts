import { addModuleListener } from '../native/moduleEvents';
import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing, rejects } from '../native/unavailable';
import { nativeName } from './available';
import { states } from './states';

/** The iPhone's VPN profile that keeps dangerous pages away. */
export interface WebShieldModule extends Readonly<typeof states> {
  removeVPNProfile(): Promise<void>;
  /** From now on each change comes as a status event. */
  startLivePolling(): Promise<void>;
  getVPNStatus(): Promise<string>;
  /** Connects a shield that is off, and disconnects one that is on. */
  toggleWebShield(): Promise<void>;
}

export type AddStatusListener = (listener: (event: { status: string }) => void) => { remove(): void };

export const WebShield: WebShieldModule = nativeModule<WebShieldModule>(nativeName) ?? {
  ...states,
  removeVPNProfile: doesNothing,
  startLivePolling: doesNothing,
  getVPNStatus: answers(states.Invalid),
  toggleWebShield: rejects('Safe browsing'),
};

export const addWebSheildStatusListener: AddStatusListener = (listener) =>
  addModuleListener(nativeName, 'WebShieldStatusEvent', listener);
