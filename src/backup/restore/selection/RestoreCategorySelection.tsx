/*
 * Lets the user tick what to bring back from the cloud and leads on to the restore. A tick passes
 * the permission check and the SDK before it shows, so the boxes follow what the SDK has enabled.
 * The restore isn't started here: the button goes to the progress screen, at once or after the SMS
 * role has been granted. Leaving in another way clears the choice again.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Category } from '@/config/backupCategories';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useSubscription } from '@/services/helpers/useSubscription';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/screen/Container';
import { ErrorView } from '@/ui/screen/ErrorView';
import { Caption1 } from '@/ui/text/typography';
import { RestoreStartedEvent } from '../../backupEvents';
import { ensurePermissionForCategory } from '../../permissions/categoryPermissions';
import { addAndroidRestoreEligibilityListener, amountOf } from '../../sdkEvents';
import { wideButton } from '../../settings/Row';
import { clearRestoreSelection } from '../clearRestoreSelection';
import { askForSmsRole, needsSmsRole } from '../sms/smsRole';
import { CategoryItem, SizeDescription } from './CategoryItem';
import { SelectionHeading } from './SelectionHeading';
import { useCloudContent } from './useCloudContent';

const label = localize('LABEL');
const button = localize('BUTTON');

const refuseSecond = (onPress?: () => void) =>
  showBlockingAlert(
    localize('TITLE')('Restore Error'),
    label('Restore is already running. Try again later.'),
    { text: button('Ok'), onPress },
  );

export function RestoreCategorySelection({ route: { params } }: ScreenProps<'RestoreCategorySelection'>) {
  const navigation = useAppNavigation();
  const isOnboarding = params.fromScreen === 'ExistingUserSignIn';
  const { entries, status, retry } = useCloudContent();
  const [selection, setSelection] = useState<Partial<Record<Category, boolean>>>({});
  const [freeSpace, setFreeSpace] = useState(0);
  // Keeps the same entry objects, which lets the rows below test with `includes`. A category never
  // touched has no key and counts as not ticked.
  const selected = entries.filter(({ dataType }) => selection[dataType]);
  // One ticked category with content is enough: messages with a count of 0 and no size don't
  // enable the button, but photos with a count of 2 beside them do.
  const canRestore = selected.some(({ count, size }) => count > 0 || size > 0);

  // A ref, because the cleanup below was created on mount and would see only the first value of a
  // state.
  const hasMovedOn = useRef(false);
  function goToProgress(): void {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    navigation.replace('RestoreInProgress', { fromScreen: params.fromScreen });
  }

  // The answer to `askForSmsRole` arrives as this event, which then carries on where the button's
  // action ended.
  useSubscription(addAndroidRestoreEligibilityListener, ({ isEligible }) => isEligible && goToProgress());
  useEffect(() => {
    // The boxes start empty, so the SDK's choice must too, or categories ticked earlier would be
    // restored unseen.
    clearRestoreSelection();
    BackupSdk.getFreeSpace().then(amountOf).then(setFreeSpace, ignore);
    return () => {
      // Once the progress screen has taken over, the restore still needs the enabled categories.
      if (!hasMovedOn.current) clearRestoreSelection();
    };
  }, []);

  async function choose(category: Category, isWanted: boolean): Promise<void> {
    // Only ticking needs a permission; a box can be cleared without one.
    if (isWanted && !(await ensurePermissionForCategory(category))) return;
    await BackupSdk.enableDataTypeForRestore(category, isWanted);
    // Builds on the latest state, since two choices can overlap while they wait; one taken from an
    // older `selection` would undo the other.
    setSelection((others) => ({ ...others, [category]: isWanted }));
  }

  const [restore] = useBusyAction(async () => {
    // The progress screen would join it, and call this selection restored at its end.
    if (await BackupSdk.isRestoreInProgress().catch(ignore)) {
      // Without `fromScreen` the progress screen joins the running restore and starts none. In the
      // onboarding "Ok" has no action, so the user stays here and can still skip.
      return refuseSecond(isOnboarding ? undefined : () => navigation.replace('RestoreInProgress'));
    }
    analytics.trackEvent(RestoreStartedEvent());
    // With the role missing, the move to the progress screen is left to the eligibility listener;
    // if the user refuses, this screen stays with its ticks.
    if (await needsSmsRole()) askForSmsRole();
    else goToProgress();
  }, ignore);

  return (
    <Container>
      <SelectionHeading />
      {status === 'failed' ? (
        <ErrorView retryAction={retry} />
      ) : (
        entries.map((entry) => (
          <CategoryItem
            key={entry.dataType}
            {...entry}
            loading={status === 'loading'}
            selected={selected.includes(entry)}
            onCheckChange={(isWanted) => void choose(entry.dataType, isWanted).catch(ignore)}
          />
        ))
      )}
      <SizeDescription title={label('Total Size')} size={selected.reduce((sum, { size }) => sum + size, 0)} />
      <SizeDescription title={label('Estimated space remaining')} size={freeSpace} />
      {!isOnboarding && (
        <View style={{ paddingHorizontal: 16, paddingTop: 16, gap: 8 }}>
          <Caption1>{label('Restoring will not duplicate files that are already on your device.')}</Caption1>
          <Caption1>
            {label('To prevent interruptions while restoring, keep your device plugged in.')}
          </Caption1>
        </View>
      )}
      <DarkButton title={button('Restore')} disabled={!canRestore} onPress={restore} style={wideButton} />
      {isOnboarding && (
        <DarkButton
          secondary
          title={isIOS ? button('Skip Media Restore') : button('Skip Content Restore')}
          onPress={() => navigation.replace('QuickSetup')}
          style={[wideButton, { marginTop: 12 }]}
        />
      )}
    </Container>
  );
}
