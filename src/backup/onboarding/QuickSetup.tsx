/*
 * Gathers the backup settings on the last page of the setup, above one button that backs up now
 * and one that leaves it for later. The page holds no state: its rows report their changes to the
 * handlers from useQuickSetupActions, which serve the buttons too. The row for the schedule is
 * left out on iOS, where a note about iCloud's storage is added.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/screen/Container';
import { Separator } from '@/ui/text/Separator';
import { Caption1, Title2 } from '@/ui/text/typography';
import { BackupSource } from '../backupEvents';
import { useWayForRestore } from '../restore/contacts/useWayForRestore';
import { BackgroundBackupItem } from '../settings/items/BackgroundBackupItem';
import { ChargingBackupSettingToggleItem } from '../settings/items/ChargingBackupSettingToggleItem';
import {
  WhatToBackupSettingNavigationItem,
  WhenToBackupSettingNavigationItem,
} from '../settings/items/navigationItems';
import { WiFiBackupSettingToggleItem } from '../settings/items/WiFiBackupSettingToggleItem';
import { useQuickSetupActions } from './useQuickSetupActions';

/**
 * localize takes the kind of text first and returns the function that looks up texts of that kind,
 * so one call here serves the whole module.
 */
const label = localize('LABEL');
const button = localize('BUTTON');
/**
 * The background, Wi-Fi and charging rows all get this one value, so that they agree on where a
 * change was made.
 */
const source = BackupSource.Onboarding;

export function QuickSetup() {
  // Opening the page is enough to complete the setup: the Android tests read the stored flag as
  // true before either button is pressed. Rendering it just to look at the settings therefore has
  // a lasting effect.
  const actions = useQuickSetupActions(useAppNavigation());
  // Called for its effect alone, since nothing here uses a result. Like the hook above, it must
  // run in every render and can't be moved behind a condition.
  useWayForRestore('ExistingUserSignIn');
  return (
    <Container>
      <Title2 accessibilityRole="header" style={styles.heading}>
        {localize('TITLE')('Secure Backup Settings')}
      </Title2>
      <Separator intentLeft />
      <WhatToBackupSettingNavigationItem
        onPress={actions.onWhatToBackupPressed}
        onCategoriesUpdate={actions.onCategoriesUpdate}
      />
      {!isIOS && (
        <WhenToBackupSettingNavigationItem
          onPress={actions.onWhenToBackupPressed}
          onScheduleUpdate={actions.onScheduleUpdate}
        />
      )}
      <BackgroundBackupItem source={source} onClickLearnMore={actions.onClickLearnMore} />
      <WiFiBackupSettingToggleItem source={source} onIsWiFiConnectUpdate={actions.onWiFiToggledUpdate} />
      <ChargingBackupSettingToggleItem
        source={source}
        shouldSetDefaultState
        onIsChargingConnectUpdate={actions.onChargingToggledUpdate}
      />
      {isIOS && (
        <Caption1 style={styles.note}>
          {label(
            "Note: If you use iCloud's Optimize iPhone Storage, Secure Backup only backs up photos and videos still on your device, not those saved in iCloud and no longer on your device.",
          )}
        </Caption1>
      )}
      <View style={styles.buttons}>
        <DarkButton title={button('Back Up Now')} onPress={actions.backupNow} />
        <DarkButton
          secondary
          title={button('Back Up Later')}
          onPress={actions.backupLater}
          style={styles.second}
        />
        <Caption1 style={styles.hint}>{label('Change settings any time in Secure Backup')}</Caption1>
      </View>
    </Container>
  );
}

/**
 * The buttons take 80% of the width, as the columns in Introduction do, so that they keep their
 * size from one onboarding page to the next.
 */
const styles = StyleSheet.create({
  heading: { margin: 16 },
  note: { marginHorizontal: 16, marginTop: 12 },
  buttons: { width: '80%', alignSelf: 'center', marginTop: 8 },
  second: { marginTop: 0 },
  hint: { textAlign: 'center' },
});
