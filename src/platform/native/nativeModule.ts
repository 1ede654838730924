import { NativeModules } from 'react-native';

/** A module of the app's native part, where the host has registered it with the methods that its facility declares. */
export const nativeModule = <Module>(name: string): Module | undefined =>
  (NativeModules as Record<string, Module | undefined>)[name] ?? undefined;
