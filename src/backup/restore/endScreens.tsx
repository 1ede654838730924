/*
 * Draws the last screen of a restore, be it a success or a failure. Both variants choose an icon
 * and wording from the route's parameters and hand everything to one shared layout. On mount that
 * layout clears the restore selection and, unless contacts were restored, arms a timer that opens
 * a survey. Its button then leads on according to the screen the restore was begun from.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import type { BackupRoutes } from '@/config/routes/backup';
import { localize } from '@/localization/localize';
import { NPSModal } from '@/NPSModal/NPSModal';
import { useAppDispatch } from '@/services/appStore';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { resetToBackupHome } from '../home/resetToBackupHome';
import type { SetupIcon } from '../parts/SetupIcons';
import { UserActionItem, useUserActionBody } from '../parts/UserActionItem';
import { clearRestoreSelection } from './clearRestoreSelection';

const label = localize('LABEL');
const next = localize('BUTTON')('Next');
/**
 * restore.test.tsx lets exactly 2500 pass before it closes the survey, so a longer delay calls for
 * a longer wait there.
 */
const surveyDelay = 2500;

const RESTORE_COMPLETE = 'restoreComplete';
const RESTORE_ERROR = 'restoreError';

/**
 * `satisfies` checks the entries and still keeps the two keys known to the compiler. The first
 * icon's path box, 47 by 31, is about half its size of 95 by 62; the second's equals its size.
 */
const SetupIcons = {
  [RESTORE_COMPLETE]: {
    paths: [
      'M12 31a11.5 11.5 0 0 1-1.3-22.9A14.4 14.4 0 0 1 37.6 11.8 9.62 9.62 0 0 1 37 31ZM19.8 25l-6.8-6.8 2.7-2.7 4.1 4.1 9.8-9.8 2.7 2.7Z',
    ],
    width: 95,
    height: 62,
    pathWidth: 47,
    pathHeight: 31,
  },
  [RESTORE_ERROR]: {
    paths: [
      'M24 71a23 23 0 0 1-2.6-45.8A28.8 28.8 0 0 1 75.2 32.6 19.24 19.24 0 0 1 74 71ZM43 24h8l-1 25h-6ZM47 54a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9Z',
    ],
    width: 95,
    height: 80,
    pathWidth: 95,
    pathHeight: 80,
  },
} satisfies Record<string, SetupIcon>;

/**
 * The button's wording follows the same condition as `goOn`: "Next" in the onboarding, the home
 * everywhere else. Change both together.
 */
export const RestoreComplete = ({ route: { params } }: ScreenProps<'RestoreComplete'>) => (
  <RestoreEnd
    {...params}
    icon={SetupIcons[RESTORE_COMPLETE]}
    tagLine={
      params.isFromContactRestore
        ? label('Contact Restore is Complete!')
        : label('Content Restore is Complete!')
    }
    description={
      params.isFromContactRestore
        ? label('Your contacts have been restored successfully.')
        : label('Your content has been restored successfully.')
    }
    enableButtonText={params.fromScreen === 'ExistingUserSignIn' ? next : label('Return to Backup Home')}
  />
);

/**
 * "Next" fits here because RestoreInProgress comes to this screen only in the onboarding; from the
 * home it stays where it is and offers a retry.
 */
export const RestoreFailure = ({ route: { params } }: ScreenProps<'RestoreFailure'>) => (
  <RestoreEnd
    {...params}
    icon={SetupIcons[RESTORE_ERROR]}
    tagLine={params.isFromContactRestore ? label('Contact Restore Error!') : label('Media Restore Error!')}
    description={
      params.isFromContactRestore
        ? label(
            'There was an error while restoring contacts. Contact restore is available from Secure Backup home screen',
          )
        : label(
            'There was an error while restoring media. Media restore is available from Secure Backup home screen',
          )
    }
    enableButtonText={next}
  />
);

/**
 * RestoreFailure spreads its own parameters into this type too, so those must stay assignable to
 * the ones of RestoreComplete.
 */
type RestoreEndProps = BackupRoutes['RestoreComplete'] & {
  icon: SetupIcon;
  tagLine: string;
  description: string;
  enableButtonText: string;
};

function RestoreEnd({ fromScreen, isFromContactRestore, ...item }: RestoreEndProps) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [showNPS, setShowNPS] = useState(false);
  // `void` makes the effect return undefined, since React takes a returned value for the cleanup
  // function.
  useEffect(() => void clearRestoreSelection(), []);
  // RestoreInProgress passes no `isFromContactRestore`, so the flag is undefined there,
  // `!undefined` is true and the timer is armed.
  useTimeout(!isFromContactRestore, surveyDelay, () => setShowNPS(true));

  function goOn(): void {
    // In the onboarding, contacts come first: after them the user goes on to select content, with
    // `fromScreen` kept so that the next screens still know where they are. After content,
    // `replace` takes this screen out of the way back.
    if (fromScreen !== 'ExistingUserSignIn') resetToBackupHome(navigation, dispatch);
    else if (isFromContactRestore) navigation.navigate('RestoreCategorySelection', { fromScreen });
    else navigation.replace('QuickSetup');
  }

  return (
    <>
      <Container contentContainerStyle={useUserActionBody()}>
        <UserActionItem {...item} onEnablePress={goOn} />
      </Container>
      <NPSModal visible={showNPS} sourceEvent="Restore complete" onClose={() => setShowNPS(false)} />
    </>
  );
}
