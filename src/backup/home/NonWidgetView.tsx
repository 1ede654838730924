/*
 * Lays out the cards, the restore and settings sections and the password row of the backup's home.
 * It keeps no state and hands the presses on to callbacks from its props. `useCompanionApp`
 * controls two distant places together, the companion card and the password row, so neither
 * appears without the other.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { companionAppName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { ListItem } from '../settings/items/ListItem';
import { CompanionAppWidget } from './cards/CompanionAppWidget';
import { MediaWidget } from './cards/MediaWidget';
import { StorageWidget } from './cards/StorageWidget';
import { Restore, Settings } from './sections';
import { AutoBackUpTips } from './tips/AutoBackUpTips';
import { FeatureAnnouncementWidget } from './tips/FeatureAnnouncementWidget';

const label = localize('LABEL');

/**
 * `useCompanionApp` is a plain boolean despite its hook-like name: `BackupHome` calls the hook and
 * passes the answer down.
 */
interface NonWidgetViewProps {
  onAutoBackupTipTapped: () => void;
  onStorageWidgetPressed: () => void;
  onRestorePressed: () => void;
  onSettingsLearnMorePressed: () => void;
  onWhatToBackupPressed: () => void;
  onWhenToBackupPressed: () => void;
  onForgotPasswordReset: () => void;
  onBackGroundPhotoBackUpStateChange: (isEnabled: boolean) => void;
  /**
   * `BackupHome` learns from this where the settings begin, and scrolls there on command. The type
   * borrowed from `ViewProps` also admits undefined.
   */
  onSettingsLayout: ViewProps['onLayout'];
  useCompanionApp: boolean;
  isFromRestore: boolean;
}

/** All of the home that scrolls. */
export const NonWidgetView = ({ useCompanionApp, isFromRestore, ...actions }: NonWidgetViewProps) => (
  <View>
    <View style={styles.cards}>
      <AutoBackUpTips autoBackupTipTapped={actions.onAutoBackupTipTapped} />
      <FeatureAnnouncementWidget />
      <StorageWidget onStorageWidgetPressed={actions.onStorageWidgetPressed} />
      <MediaWidget isFromRestore={isFromRestore} />
      {useCompanionApp && <CompanionAppWidget />}
    </View>
    <Restore onPress={actions.onRestorePressed} />
    <Settings
      onLayout={actions.onSettingsLayout}
      onLearnMorePress={actions.onSettingsLearnMorePressed}
      onWhatToBackUpPress={actions.onWhatToBackupPressed}
      onWhenToBackUpPress={actions.onWhenToBackupPressed}
      onBackGroundPhotoBackUpStateChange={actions.onBackGroundPhotoBackUpStateChange}
    />
    {useCompanionApp && (
      <ListItem
        title={label('Forgot Password')}
        description={label('Reset your password for {{appName}}', { appName: companionAppName })}
        onPress={actions.onForgotPasswordReset}
      />
    )}
  </View>
);

/**
 * `gap` puts space only between children that are really there, so a missing companion card leaves
 * no hole.
 */
const styles = StyleSheet.create({ cards: { padding: 16, gap: 16 } });
