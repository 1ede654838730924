import { useEffect, useState } from 'react';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { isNewUser } from '@/services/account/registrationMode';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useHasElapsed } from '@/services/helpers/useTimeout';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { SetupSecureBackupButtonTappedEvent } from '../backupEvents';
import { showSignInError } from '../signIn/showSignInError';
import { useCloudBackupAuthState } from '../signIn/useCloudBackupAuthState';
import { Introduction } from './Introduction';
import { SafeCloudPicture } from './pictures';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/** Gives the SDK time to start, and on an iPhone to sign out, before it is asked to sign in. */
const shortestWait = 5000;

export function BackupWelcomeScreen() {
  const navigation = useAppNavigation();
  const [newUser, setNewUser] = useState<boolean>();
  const isSettling = !useHasElapsed(shortestWait);

  // The screen stays mounted beneath the later ones, where a renewed sign-in is none of its business.
  const { authState, authenticate } = useCloudBackupAuthState((now) => {
    if (!navigation.isFocused()) return;
    if (now.authState === 'authenticated') navigation.navigate('Permissions', { newUser: Boolean(newUser) });
    if (now.authState === 'failure') showSignInError(now.authError, signIn);
  });

  function signIn(): void {
    analytics.trackEvent(SetupSecureBackupButtonTappedEvent());
    void authenticate();
  }

  useEffect(() => {
    isNewUser().then(setNewUser, () => {
      console.error('Error in updating RegistrationMode');
      setNewUser(false);
    });
    if (isIOS) BackupSdk.logout().catch(ignore);
  }, []);

  // Nobody who has just signed up is welcomed back for a moment.
  if (newUser === undefined) return null;
  return (
    <Introduction
      picture={<SafeCloudPicture />}
      heading={newUser ? title('Welcome to Secure Backup!') : title('Welcome Back!')}
      subheading={label('Here are the next steps:')}
      points={[
        label('Allow permissions'),
        !newUser && label('If desired, restore content'),
        label('Set up backup settings'),
        newUser ? label('Run your first backup') : label('Run backup'),
      ]}
    >
      {/* The wait shows in the button: an overlay would take an iPhone's way back. */}
      <DarkButton
        title={newUser ? button('Set Up Secure Backup') : button('Next')}
        isLoading={isSettling || authState === 'loading'}
        onPress={signIn}
      />
    </Introduction>
  );
}
