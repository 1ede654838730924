/*
 * Draws the sign-out row and runs the sign-out behind a confirmation. A tap first looks up whether
 * cloud backup is in use, then asks in a system alert worded to match. Only the Sign Out button
 * starts the network-checked action, whose callbacks switch the caller's spinner on and off.
 */
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { getFeatures } from '@/services/features/features';
import { showActionError, useNetworkCheckedAction } from '@/ui/alerts/useNetworkCheckedAction';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { useSignoutAction } from '../signOut/useSignoutAction';

const title = localize('TITLE');
const button = localize('BUTTON');
const errorDescription = title('Unable to Sign Out');

/** `setShowSpinner` covers the screen for as long as the sign-out takes. */
export function Signout({ setShowSpinner }: { setShowSpinner: (isShown: boolean) => void }) {
  const signOut = useNetworkCheckedAction({
    action: useSignoutAction({
      onStart: () => setShowSpinner(true),
      onEnd: () => setShowSpinner(false),
      // The spinner goes before the error is shown, so the alert doesn't appear over a page that
      // still looks busy.
      onError: () => {
        setShowSpinner(false);
        showActionError(errorDescription);
      },
    }),
    errorDescription,
  });

  const ask = async () => {
    // Unreachable features don't keep anybody signed in.
    const hasBackup = await getFeatures().then(
      ({ synchronossFeature }) => synchronossFeature !== null,
      () => false,
    );
    // With a backup, the question is the alert's title and the warning its message. Without one
    // there is nothing to warn of, and the question becomes the message.
    const question = title('Are you sure you want to sign out?');
    const warning = title('By signing out, scheduled backups will not occur.');
    systemAlert.alert(
      hasBackup ? question : '',
      hasBackup ? warning : question,
      [
        { text: button('Cancel'), style: 'cancel' },
        { text: button('Sign Out'), onPress: signOut },
      ],
      { cancelable: true },
    );
  };

  return <SettingsDetailItem title={localize('LABEL')('Sign Out')} onPress={ask} />;
}
