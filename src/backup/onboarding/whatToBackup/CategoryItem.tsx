/*
 * Draws one category as a row with a checkbox, asks for the permission when it is ticked, and
 * stores the choice. Selection and pending size are kept here and reported to the parent through
 * effects, so the first values reach it as well as later changes. The size comes from a direct
 * question and from the SDK's events.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Category } from '@/config/backupCategories';
import { BackupSdk } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { Checkbox } from '@/ui/selection/Checkbox';
import { ControlRow } from '@/ui/selection/ControlRow';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Separator } from '@/ui/text/Separator';
import { Body, Body1 } from '@/ui/text/typography';
import { categoryNameLocalized, isCategoryOfSizeType } from '../../permissions/categories';
import { type AskForAllFiles, obtainPermissionForCategory } from '../../permissions/categoryPermissions';
import { trackOnboardingPermission } from '../../permissions/permissionAnalytics';
import { addSizeEventListener, amountOf } from '../../sdkEvents';
import { useIsBackedUp } from '../../settings/useIsBackedUp';

interface CategoryItemProps {
  category: Category;
  onSelectionChange: (category: Category, isSelected: boolean) => void;
  /** Hears the bytes that wait, selected or not. */
  onSizeChange: (category: Category, bytes: number) => void;
  askForAllFiles: AskForAllFiles;
}

export function CategoryItem({
  category,
  onSelectionChange,
  onSizeChange,
  askForAllFiles,
}: CategoryItemProps) {
  const [isSelected, select] = useIsBackedUp(category);
  const size = usePendingSize(category);
  const name = categoryNameLocalized(category);

  // The callbacks of both effects should keep their identity, or the reports repeat with each
  // render. An unknown size is reported as 0, which leaves the parent's sum unharmed.
  useEffect(() => onSelectionChange(category, isSelected), [onSelectionChange, category, isSelected]);
  useEffect(() => onSizeChange(category, size ?? 0), [onSizeChange, category, size]);

  async function toggle(): Promise<void> {
    // Unticking asks for nothing: `isAllowed` is false at once and the category is switched off.
    // Ticking waits for the permission, and a refusal stores false, so the box stays empty.
    const isAllowed =
      !isSelected && (await obtainPermissionForCategory(category, askForAllFiles, trackOnboardingPermission));
    await select(isAllowed);
  }
  // The row and its checkbox share this handler. It turns the current selection round and ignores
  // the value that the checkbox passes.
  const onPress = () => void toggle().catch(ignore);

  return (
    <View>
      <ControlRow onPress={onPress} style={styles.row}>
        <View style={styles.texts}>
          <Body>{name}</Body>
          {isCategoryOfSizeType(category) && (
            <Body1>{size === undefined ? 'Calculating size..' : formatBytesForSNCR(size, 2)}</Body1>
          )}
        </View>
        <Checkbox isSelected={isSelected} accessibilityLabel={name} onValueChange={onPress} />
      </ControlRow>
      <Separator intentLeft />
    </View>
  );
}

/** Nothing while it is unknown, and for a category that is counted. */
function usePendingSize(category: Category): number | undefined {
  // Undefined shows the calculating text, whereas 0 is a real size and is formatted.
  const [size, setSize] = useState<number>();
  useEffect(() => {
    // A counted category neither subscribes nor asks, so its size stays undefined.
    if (!isCategoryOfSizeType(category)) return undefined;
    // An event may carry records of other categories only; the size is then kept as it is.
    const subscription = addSizeEventListener((records) => {
      const own = records.find(({ type }) => type === category);
      if (own) setSize(amountOf(own.pendingSize));
    });
    // If this question fails, the size stays unknown until an event brings it.
    BackupSdk.getPendingSize(category).then(amountOf).then(setSize, ignore);
    return () => subscription.remove();
  }, [category]);
  return size;
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  texts: { flex: 1 },
});
