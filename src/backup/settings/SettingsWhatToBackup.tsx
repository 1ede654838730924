/*
 * Lists the categories that can be backed up, each with a checkbox, and adds two notes for
 * iPhones. The configuration decides which categories appear and in what order. A press runs
 * through `toggle`, which obtains the permission where it is needed and then stores the choice
 * through `useIsBackedUp`.
 */
import { View } from 'react-native';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { Checkbox } from '@/ui/selection/Checkbox';
import { ControlRow } from '@/ui/selection/ControlRow';
import { Separator } from '@/ui/text/Separator';
import { Body, Caption1 } from '@/ui/text/typography';
import { categoryNameLocalized } from '../permissions/categories';
import { type AskForAllFiles, obtainPermissionForCategory } from '../permissions/categoryPermissions';
import { trackSettingsPermission } from '../permissions/permissionAnalytics';
import { rowStyle } from './Row';
import { useIsBackedUp } from './useIsBackedUp';

const label = localize('LABEL');

/** Each choice is stored at once. */
export function SettingsWhatToBackup() {
  const navigation = useAppNavigation();
  // Opens the storage permission screen and hands it the callback that reports the outcome. The
  // permission code gets this as a function, so it needs no navigation of its own.
  const askForAllFiles: AskForAllFiles = (onStoragePermissionUpdate) =>
    navigation.navigate('ScopedStoragePermission', { onStoragePermissionUpdate });
  return (
    <Container contentContainerStyle={{ paddingTop: 40 }}>
      <BackupItems askForAllFiles={askForAllFiles} />
      {isIOS && (
        <View style={{ padding: 16, gap: 12 }}>
          <Caption1>
            {label('Secure Backup only backs up contacts on your device or iCloud contacts.')}
          </Caption1>
          <Caption1>
            {label(
              "If iCloud's Optimize iPhone Storge setting is enabled, Secure Backup only backs up photos and videos saved on your device.",
            )}
          </Caption1>
        </View>
      )}
    </Container>
  );
}

/**
 * The category is the key, so each one may appear only once in the configuration.
 */
const BackupItems = ({ askForAllFiles }: { askForAllFiles: AskForAllFiles }) => (
  <>
    <Separator intentLeft />
    {whiteLabelConfiguration.extrasBackupCategoriesEnabled.map((category) => (
      <BackupItem key={category} category={category} askForAllFiles={askForAllFiles} />
    ))}
  </>
);

/**
 * Each row holds its own selection, so a change to one category doesn't touch the others.
 */
function BackupItem({ category, askForAllFiles }: { category: Category; askForAllFiles: AskForAllFiles }) {
  const [isSelected, select] = useIsBackedUp(category);
  const name = categoryNameLocalized(category);

  async function toggle(): Promise<void> {
    // The permission is asked for only when switching on. Switching off goes straight to `select`,
    // so it works even after access was withdrawn. A refusal returns early and leaves the
    // selection as it was.
    if (
      !isSelected &&
      !(await obtainPermissionForCategory(category, askForAllFiles, trackSettingsPermission))
    )
      return;
    await select(!isSelected);
  }
  // The row and its checkbox share this handler. The checkbox's new value is ignored, as `toggle`
  // derives it from `isSelected`. An error is swallowed here, so a failed step shows no alert.
  const onPress = () => void toggle().catch(ignore);

  return (
    <>
      <ControlRow onPress={onPress} style={rowStyle}>
        <Body>{name}</Body>
        <Checkbox accessibilityLabel={name} isSelected={isSelected} onValueChange={onPress} />
      </ControlRow>
      <Separator intentLeft />
    </>
  );
}
