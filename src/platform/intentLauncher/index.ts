/*
 * Starts Android activities through the registered native module, or else through Expo's launcher.
 * Expo takes the action apart from the options, and what it resolves with is dropped, since the
 * contract returns nothing.
 */
import { startActivityAsync } from 'expo-intent-launcher';
import { nativeModule } from '../native/nativeModule';

export interface IntentOptions {
  data?: string;
  extra?: Record<string, string>;
  flags?: number;
}

export type Intent = { action: string } & IntentOptions;

/** Starts an activity of an Android phone by its intent. */
export interface IntentLauncherModule {
  startActivity(intent: Intent): Promise<void>;
}

export const IntentLauncher: IntentLauncherModule = nativeModule<IntentLauncherModule>('IntentLauncher') ?? {
  startActivity: async ({ action, ...options }) => void (await startActivityAsync(action, options)),
};
