import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';
import { isIOS } from '../operatingSystem';
import { nativeModule } from './nativeModule';

type EmittingModule = ConstructorParameters<typeof NativeEventEmitter>[0];

/** An iPhone's module has an emitter of its own; Android's events come through the one of the device. */
export function addModuleListener<Payload>(
  nativeName: string,
  event: string,
  listener: (payload: Payload) => void,
): { remove(): void } {
  const module = nativeModule<EmittingModule>(nativeName);
  if (!module || !event) return { remove: () => undefined };
  const hear = (payload: unknown) => listener(payload as Payload);
  return isIOS
    ? new NativeEventEmitter(module).addListener(event, hear)
    : DeviceEventEmitter.addListener(event, hear);
}
