/*
 * Binds the engine's event names to typed subscribe functions and collects the notification types
 * in one table.
 */
import { addMalwareSdkListener, type MalwareEvents, MalwareSDK } from '@/platform/malwareSdk';
import { isAndroid } from '@/platform/operatingSystem';

/**
 * The name is given first and the listener later. The type parameter ties the two, so a listener
 * is checked against the payload of its own event.
 */
const listenerOf =
  <Name extends keyof MalwareEvents>(name: Name) =>
  (listener: (payload: MalwareEvents[Name]) => void) =>
    addMalwareSdkListener(name, listener);

export const addScanningListener = listenerOf('SCAN_EVENT');
export const addScanCompleteListener = listenerOf('SCAN_RESULT_COMPLETE_EVENT');
export const addDeleteFileEventListener = listenerOf('DELETE_FILE_EVENT');
export const addUnInstallAppEventListener = listenerOf('UNINSTALL_APP_EVENT');
export const addMalwareListener = listenerOf('MALWARE_EVENT');

/**
 * The argument is evaluated before this chooses, so MalwareSDK has to be an object on an iPhone
 * too.
 */
const onAndroid = (type: string) => (isAndroid ? type : '');

/** All are empty on an iPhone. */
export const NotificationType = {
  HOME: onAndroid(MalwareSDK.NOTIFICATION_TYPE_HOME),
  FILE_ISSUE: onAndroid(MalwareSDK.NOTIFICATION_TYPE_FILE_ISSUE),
  APP_ISSUE: onAndroid(MalwareSDK.NOTIFICATION_TYPE_APP_ISSUE),
  SCAN_RESULT: onAndroid(MalwareSDK.NOTIFICATION_TYPE_SCAN_RESULT),
  SCHEDULE_SCAN: onAndroid(MalwareSDK.NOTIFICATION_TYPE_SCHEDULE_SCAN),
  NO_ISSUE_FOUND: onAndroid(MalwareSDK.NOTIFICATION_TYPE_NO_ISSUE_FOUND),
};
