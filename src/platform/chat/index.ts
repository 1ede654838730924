/*
 * Hands the chat calls to the native module, or to a fallback where the build has none. In the
 * fallback, starting and registering are refused, so a caller must handle that failure. Updates,
 * events and logout do nothing there, so they can be called without checking first.
 */
import { nativeModule } from '../native/nativeModule';
import { doesNothing, rejects } from '../native/unavailable';
import { nativeName } from './available';

export interface ChatUser {
  email?: string;
  phone?: string;
  custom_attributes?: Record<string, unknown>;
  [attribute: string]: unknown;
}

/** The in-app chat service. */
export interface ChatSdk {
  initialize(apiKey: string, appId: string): Promise<void>;
  registerIdentifiedUser(user: { userId: string }): Promise<void>;
  registerUnidentifiedUser(): Promise<void>;
  updateUser(user: ChatUser): Promise<void>;
  logEvent(name: string, metadata: Record<string, unknown>): Promise<void>;
  logout(): Promise<void>;
}

const refuse = rejects('The chat');

export const RNIntercom: ChatSdk = nativeModule<ChatSdk>(nativeName) ?? {
  initialize: refuse,
  registerIdentifiedUser: refuse,
  registerUnidentifiedUser: refuse,
  updateUser: doesNothing,
  logEvent: doesNothing,
  logout: doesNothing,
};
