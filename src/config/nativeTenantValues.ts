import { Whitelabel } from '@/platform/whitelabel';

/** Which tenant this build is (a key of `configurations`), and the names of the app and of its backup companion. */
export const { whitelabel, longName, companionAppName } = Whitelabel;
