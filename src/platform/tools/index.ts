import { nativeModule } from '../native/nativeModule';
import { answers } from '../native/unavailable';

/** Starts other apps of an Android phone. */
export interface ToolsModule {
  /** False when the app is not installed. */
  launchFindMyDeviceAppIfInstalled(): Promise<boolean>;
}

export const Tools: ToolsModule = nativeModule<ToolsModule>('RNTools') ?? {
  launchFindMyDeviceAppIfInstalled: answers(false),
};
