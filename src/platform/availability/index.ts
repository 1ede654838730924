import { nativeModule } from '../native/nativeModule';

/**
 * Whether this build has the native module of that name. A facility that may be unavailable asks in its
 * `available.ts`, a file of its own, so that the answer doesn't load the facility.
 */
export const isInBuild = (nativeName: string): boolean => nativeModule(nativeName) !== undefined;
