import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { nativeModule } from '../native/nativeModule';

/** One switch for the whole app: the last call wins. */
export interface KeepAwake {
  /** The screen stays on while the app is in front. */
  activateKeepAwake(): void;
  deactivateKeepAwake(): void;
}

/** Android refuses both while the app has no screen. */
const ignore = () => undefined;

export const RNKeepAwake: KeepAwake = nativeModule<KeepAwake>('RNKeepAwake') ?? {
  activateKeepAwake: () => void activateKeepAwakeAsync().catch(ignore),
  deactivateKeepAwake: () => void deactivateKeepAwake().catch(ignore),
};
