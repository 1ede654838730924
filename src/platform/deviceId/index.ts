import { nativeModule } from '../native/nativeModule';
import { answers } from '../native/unavailable';

export interface DeviceIdSdk {
  /** Resolves with whether the SDK has started. */
  initialize(appKey: string): Promise<boolean>;
}

export const RNQuenbyDeviceId: DeviceIdSdk = nativeModule<DeviceIdSdk>('RNQuenbyDeviceId') ?? {
  initialize: answers(false),
};
