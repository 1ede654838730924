import { pushMessaging } from '@/platform/pushMessaging';

/** Lets an iPhone put its question, which it does only once. A failure counts as a refusal. */
export const askForNotifications = (): Promise<boolean> =>
  pushMessaging.requestPermission().then(
    (permission) => permission > 0,
    () => false,
  );
