/*
 * Shows the switch for background photo backup and keeps a stored copy of it for other readers.
 * The SDK holds the real setting: on load its answer sets the switch and the copy, and on a press
 * it is told first, before the screen, the caller and analytics. Switching on also needs the
 * system's permission for background refresh.
 */
import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { storeValue } from '@/services/storage/storedValues';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { ToggleItem } from '@/ui/cards/ToggleItem';
import { BackgroundPhotoBackupToggleEvent, BackupSource } from '../../backupEvents';
import { checkPermission, openSettings } from '../../permissions/platformPermissions';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/** The home's tip and the analytics profile read this copy of the SDK's switch. */
async function mirror(isEnabled: boolean): Promise<void> {
  // Stored before the profile is updated, since the update reads this copy. A failed write doesn't
  // stop the update.
  await storeValue(storageKeys.BACKGROUND_PHOTO_BACKUP_KEY, String(isEnabled)).catch(ignore);
  await analytics.updateProperties();
}

const showBackgroundRefreshAlert = () =>
  showBlockingAlert(
    title('Background Refresh Permission Denied'),
    label('This permission is required for backup. Please enable it in Settings.'),
    { text: button('Cancel') },
    { text: button('Settings'), onPress: openSettings },
  );

interface BackgroundItemProps {
  /** In the onboarding the row switches itself on. */
  source: BackupSource;
  onClickLearnMore: () => void;
  /**
   * Called after a choice by the user, not for the value found on load.
   */
  onStateChange?: (isEnabled: boolean) => void;
}

/** Only an iPhone has this setting. */
export const BackgroundBackupItem = (props: BackgroundItemProps) =>
  isIOS ? <BackgroundToggle {...props} /> : null;

function BackgroundToggle({ source, onClickLearnMore, onStateChange }: BackgroundItemProps) {
  // Starts on in the onboarding, so the switch doesn't visibly jump while the SDK is being told.
  const [isEnabled, setEnabled] = useState(source === BackupSource.Onboarding);
  useEffect(() => {
    async function load() {
      // If switching on fails, the error is dropped and the next line still reads what the SDK
      // really has.
      if (source === BackupSource.Onboarding) await BackupSdk.enabledBackgroundBackup(true).catch(ignore);
      const stored = await BackupSdk.isBackgroundBackupEnabled();
      setEnabled(stored);
      await mirror(stored);
    }
    load().catch(ignore);
  }, [source]);

  async function choose(value: boolean): Promise<void> {
    // Only switching on is checked. Without the permission the alert takes over and nothing is
    // changed, neither in the SDK nor on screen.
    if (value && (await checkPermission('IOS_Background_Refresh')) !== 'Granted')
      return showBackgroundRefreshAlert();
    // Must succeed before anything else happens: if it rejects, the switch keeps its old value and
    // no event is tracked.
    await BackupSdk.enabledBackgroundBackup(value);
    setEnabled(value);
    onStateChange?.(value);
    await mirror(value);
    analytics.trackEvent(BackgroundPhotoBackupToggleEvent(value, source));
  }

  return (
    <ToggleItem
      title={title('Background Photo Backup')}
      subTitle={label("Back up photos even when you're not using the app")}
      hyperlinkText={label('Learn more')}
      onHyperlinkTextClick={onClickLearnMore}
      isEnabled={isEnabled}
      onValueChange={(value) => void choose(value).catch(ignore)}
    />
  );
}
