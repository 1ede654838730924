import { nativeModule } from '../native/nativeModule';
import { answers, rejects } from '../native/unavailable';
import { nativeName } from './available';

export interface SupportEvent {
  name: string;
  extras?: Record<string, unknown>;
}

export interface SupportFeature<Input extends unknown[] = []> {
  /** Whether it can be offered now. */
  isEnabled(): Promise<boolean>;
  /** Settles when the session has begun, not when it ends. */
  start(...input: Input): Promise<unknown>;
}

/** The vendor's SDK that connects users with analysts. It shows its sessions itself, over the app. */
export interface RemoteSupportSdk {
  /** May be called again and again; says whether the SDK is ready for use. */
  initialize(options: { apiKey: string }): Promise<boolean>;
  addEventListener(listener: (event: SupportEvent) => void): void;
  removeAllEventListeners(): void;
  features: {
    call: SupportFeature;
    chat: SupportFeature<[email: string | undefined, phoneNumber: string | undefined]>;
    remoteSupport: SupportFeature;
  };
}

const absent = { isEnabled: answers(false), start: rejects('Live support') };

export const QuenbySupport: RemoteSupportSdk = nativeModule<RemoteSupportSdk>(nativeName) ?? {
  initialize: answers(false),
  addEventListener: () => undefined,
  removeAllEventListeners: () => undefined,
  features: { call: absent, chat: absent, remoteSupport: absent },
};
