/*
 * Turns taps on the SDK's Android notices and on the widgets into deep links. Each subscription
 * waits until the app is awake, works out the link, and hands it to handleDeeplink with a fallback
 * address. An empty link stands for a tap with no target of its own, which is where the fallback
 * comes in.
 */
import { backupHomePath, extraScreenPath, restoreProgressPath } from '@/config/linkPaths';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type BackupSdkEvents, NotificationType, WidgetType } from '@/platform/backupSdk';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { afterWaking } from '@/services/navigation/afterWaking';
import { handleDeeplink } from '@/services/navigation/handleDeeplink';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { WidgetTapped } from '../backupEvents';
import { mayUseBackup } from '../initialiseCloudSDK';
import {
  addAndroidBackupWidgetDeepLinkEventHandler,
  addAndroidNotificationActionListener,
} from '../sdkEvents';

const scheme = whiteLabelConfiguration.deepLinkSchema;

/**
 * Failures are swallowed here, so a broken link doesn't surface as an unhandled rejection.
 */
const whenReady = (open: () => Promise<void>) => afterWaking(() => open().catch(ignore));

function linkOfNotice({
  notificationType,
  extras,
}: BackupSdkEvents['BackupNotificationActionEvent']): string {
  // A restore drops its extras; only a backup link carries them, encoded so that "a&b" stays one
  // value.
  if (notificationType === NotificationType.RESTORE) return scheme + restoreProgressPath;
  if (notificationType !== NotificationType.BACKUP) return '';
  return scheme + backupHomePath + (extras ? `?extras=${encodeURIComponent(extras)}` : '');
}

/** Follows taps on the SDK's own notices (Android). */
export function useBackUpNotificationListener(): void {
  useSubscription(addAndroidNotificationActionListener, (notice) =>
    whenReady(() => handleDeeplink(linkOfNotice(notice), `${scheme}home/extras`)),
  );
}

/**
 * A finished setup leads to the backup home. Otherwise a user who may use the backup gets the
 * extras screen, and anyone else just the bare scheme, which opens the app.
 */
async function linkOfWidget(type: WidgetType): Promise<string> {
  // The value comes from native code, so a type unknown to the enum is possible at runtime despite
  // the signature.
  if (!Object.values(WidgetType).includes(type)) return '';
  if (await BackupConfigPersistence.isBackupSetupComplete()) return scheme + backupHomePath;
  return (await mayUseBackup()) ? scheme + extraScreenPath : scheme;
}

/** Follows taps on the home-screen widgets (Android). */
export function useBackupWidgetDeeplinkHandler(): void {
  useSubscription(addAndroidBackupWidgetDeepLinkEventHandler, ({ widgetType }) =>
    whenReady(async () => {
      // The event follows the link, so a tap whose link throws is not tracked.
      await handleDeeplink(await linkOfWidget(widgetType), scheme);
      analytics.trackEvent(WidgetTapped(widgetType));
    }),
  );
}
