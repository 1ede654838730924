import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Category } from '@/config/backupCategories';
import { BackupSdk } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { Checkbox } from '@/ui/selection/Checkbox';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Separator } from '@/ui/text/Separator';
import { Body, Body1 } from '@/ui/text/typography';
import { categoryNameLocalized, isCategoryOfSizeType, isMediaCategory } from '../../categories';
import {
  checkPermissionForCategory,
  requestPermissionForCategory,
  showEnablePermissionFromSettingsAlert,
} from '../../permissions/categoryPermissions';
import {
  trackPermissionCancelledAnalytic,
  trackPermissionDeniedAnalytic,
  trackPermissionGrantedAnalytic,
} from '../../permissions/permissionAnalytics';
import { addSizeEventListener, amountOf } from '../../sdkEvents';

/** Opens the request for all files, and calls back when the user has answered it. */
export type AskForAllFiles = (onAnswered: () => void) => void;

interface CategoryItemProps {
  category: Category;
  /** Hears what this category adds to the backup: 0 while it isn't selected. */
  onSelectedSizeChange: (category: Category, bytes: number) => void;
  askForAllFiles: AskForAllFiles;
}

export function CategoryItem({ category, onSelectedSizeChange, askForAllFiles }: CategoryItemProps) {
  const [isSelected, setSelected] = useState(false);
  const size = usePendingSize(category);
  const name = categoryNameLocalized(category);

  useEffect(() => {
    BackupSdk.isDataTypeEnabledForBackup(category).then(setSelected, ignore);
  }, [category]);

  const selectedSize = isSelected ? (size ?? 0) : 0;
  useEffect(
    () => onSelectedSizeChange(category, selectedSize),
    [onSelectedSizeChange, category, selectedSize],
  );

  async function choose(isWanted: boolean): Promise<void> {
    const isAllowed = isWanted && (await obtainPermission(category, askForAllFiles));
    await BackupSdk.enableDataTypeForBackup(category, isAllowed);
    setSelected(isAllowed);
  }

  return (
    <View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Body>{name}</Body>
          {isCategoryOfSizeType(category) && (
            <Body1>{size === undefined ? 'Calculating size..' : formatBytesForSNCR(size, 2)}</Body1>
          )}
        </View>
        <Checkbox
          isSelected={isSelected}
          accessibilityLabel={name}
          onValueChange={(isWanted) => void choose(isWanted).catch(ignore)}
        />
      </View>
      <Separator intentLeft />
    </View>
  );
}

/** Nothing while it is unknown, and for a category that is counted. */
function usePendingSize(category: Category): number | undefined {
  const [size, setSize] = useState<number>();
  useEffect(() => {
    if (!isCategoryOfSizeType(category)) return undefined;
    const subscription = addSizeEventListener((records) => {
      const own = records.find(({ type }) => type === category);
      if (own) setSize(amountOf(own.pendingSize));
    });
    BackupSdk.getPendingSize(category).then(amountOf).then(setSize, ignore);
    return () => subscription.remove();
  }, [category]);
  return size;
}

async function obtainPermission(category: Category, askForAllFiles: AskForAllFiles): Promise<boolean> {
  if (await checkPermissionForCategory(category)) return true;
  if (isMediaCategory(category)) {
    await new Promise<void>(askForAllFiles);
    return checkPermissionForCategory(category);
  }
  const result = await requestPermissionForCategory(category);
  if (result === 'granted') trackPermissionGrantedAnalytic(category);
  else if (result === 'denied' || result === 'blocked') trackPermissionDeniedAnalytic(category);
  else trackPermissionCancelledAnalytic(category);
  if (result === 'blocked') showEnablePermissionFromSettingsAlert();
  return result === 'granted';
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  texts: { flex: 1 },
});
