/*
 * Draws two parts of the backup home: the entry to a restore and the list of backup settings. The
 * entry decides by itself whether it is shown, by asking the SDK. The list keeps no state and
 * hands the parent's callbacks on to its items.
 */
import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { BackupSource } from '../backupEvents';
import { BackgroundBackupItem } from '../settings/items/BackgroundBackupItem';
import { ChargingBackupSettingToggleItem } from '../settings/items/ChargingBackupSettingToggleItem';
import { ListItem } from '../settings/items/ListItem';
import {
  WhatToBackupSettingNavigationItem,
  WhenToBackupSettingNavigationItem,
} from '../settings/items/navigationItems';
import { WiFiBackupSettingToggleItem } from '../settings/items/WiFiBackupSettingToggleItem';
import { SectionHeader } from '../settings/SectionHeader';

const label = localize('LABEL');

export function Restore({ onPress }: { onPress: () => void }) {
  // Visible until the SDK says otherwise; if the question fails, the last answer stands.
  const [isVisible, setVisible] = useState(true);
  // At every drawing: the end of the first backup is one, and leaves something to restore.
  useEffect(() => {
    // Runs after each render for want of a dependency list. It doesn't loop, because React drops a
    // state update that brings the same value.
    BackupSdk.isRestoreAvailable().then(setVisible, ignore);
  });
  // Has to stay below the hooks: the question is then also asked while nothing is drawn, and the
  // entry can come back.
  if (!isVisible) return null;
  return (
    <View>
      <SectionHeader title={label('Restore')} />
      <ListItem
        title={label('Lost your data?')}
        description={label('Restore all of it here')}
        onPress={onPress}
      />
    </View>
  );
}

interface SettingsProps {
  /**
   * Attached to the outer view, so that the parent learns the position and size of the whole list.
   */
  onLayout: ViewProps['onLayout'];
  onLearnMorePress: () => void;
  onWhatToBackUpPress: () => void;
  onWhenToBackUpPress: () => void;
  onBackGroundPhotoBackUpStateChange: (isEnabled: boolean) => void;
}

export function Settings(actions: SettingsProps) {
  // Built once and placed by platform: second in the list on Android, last elsewhere.
  const when = <WhenToBackupSettingNavigationItem onPress={actions.onWhenToBackUpPress} />;
  return (
    <View onLayout={actions.onLayout}>
      <SectionHeader title={localize('TITLE')('Backup Settings')} />
      <WhatToBackupSettingNavigationItem onPress={actions.onWhatToBackUpPress} />
      {isAndroid && when}
      <BackgroundBackupItem
        source={BackupSource.Home}
        onClickLearnMore={actions.onLearnMorePress}
        onStateChange={actions.onBackGroundPhotoBackUpStateChange}
      />
      <WiFiBackupSettingToggleItem source={BackupSource.Home} />
      <ChargingBackupSettingToggleItem source={BackupSource.Home} />
      {!isAndroid && when}
    </View>
  );
}
