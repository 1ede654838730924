import { useEffect } from 'react';
import { linkPaths } from '@/config/linkPaths';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { appState } from '@/platform/appState';
import { type BackupSdkEvents, NotificationType, WidgetType } from '@/platform/backupSdk';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { handleDeeplink } from '@/services/navigation/handleDeeplink';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { WidgetTapped } from '../backupEvents';
import { mayUseBackup } from '../initialiseCloudSDK';
import {
  addAndroidBackupWidgetDeepLinkEventHandler,
  addAndroidNotificationActionListener,
} from '../sdkEvents';

const scheme = whiteLabelConfiguration.deepLinkSchema;

/** An app that isn't in the background has just been started by the tap, and needs time for its tabs. */
const whenReady = (open: () => Promise<void>) =>
  setTimeout(() => open().catch(ignore), appState.current() === 'background' ? 100 : 2000);

function linkOfNotice({
  notificationType,
  extras,
}: BackupSdkEvents['BackupNotificationActionEvent']): string {
  if (notificationType === NotificationType.RESTORE) return scheme + linkPaths.restoreProgress;
  if (notificationType !== NotificationType.BACKUP) return '';
  return scheme + linkPaths.backupHome + (extras ? `?extras=${encodeURIComponent(extras)}` : '');
}

/** Follows taps on the SDK's own notices (Android). */
export function useBackUpNotificationListener(): void {
  useEffect(() => {
    const subscription = addAndroidNotificationActionListener((notice) =>
      whenReady(() => handleDeeplink(linkOfNotice(notice), `${scheme}home/extras`)),
    );
    return () => subscription?.remove();
  }, []);
}

async function linkOfWidget(type: WidgetType): Promise<string> {
  if (!Object.values(WidgetType).includes(type)) return '';
  if (await BackupConfigPersistence.isBackupSetupComplete()) return scheme + linkPaths.backupHome;
  return (await mayUseBackup()) ? scheme + linkPaths.extraScreen : scheme;
}

/** Follows taps on the home-screen widgets (Android). */
export function useBackupWidgetDeeplinkHandler(): void {
  useEffect(() => {
    const subscription = addAndroidBackupWidgetDeepLinkEventHandler(({ widgetType }) =>
      whenReady(async () => {
        await handleDeeplink(await linkOfWidget(widgetType), scheme);
        analytics.trackEvent(WidgetTapped(widgetType));
      }),
    );
    return () => subscription?.remove();
  }, []);
}
