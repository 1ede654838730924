/*
 * Turns the backup's state in the store into a header icon, while the owner keeps the expanded
 * state.
 */
import { localize } from '@/localization/localize';
import { useAppSelector } from '@/services/appStore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { backupSelector } from '../backupSlice';
import { BackupStatusIcon } from '../status/statusIcons';

/** The cloud in the header, which hides and shows the status widget. */
export function StatusButton({ isExpanded, onPress }: { isExpanded: boolean; onPress: () => void }) {
  // Two selectors that return strings compare equal across progress reports, so these don't redraw
  // the button. Selecting the whole record would redraw it each time.
  const backupState = useAppSelector((state) => backupSelector(state).currentState);
  const deltaState = useAppSelector((state) => backupSelector(state).deltaState);
  return (
    <Touchable
      accessibilityLabel={localize('LABEL')('Backup status')}
      aria-expanded={isExpanded}
      onPress={onPress}
    >
      <BackupStatusIcon backupState={backupState} deltaState={deltaState} />
    </Touchable>
  );
}
