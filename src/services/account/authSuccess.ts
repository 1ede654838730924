import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../navigation/navigationRef';
import { showNextScreen } from '../navigation/showNextScreen';

/** Where a screen of the account flows leads once the user is signed in; its route says which. */
const AuthSuccessActions = {
  goBack: () => {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  goToBackupWelcomeScreen: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace('BackupWelcomeScreen'));
  },
  postOnboarding: showNextScreen,
};

export async function handleAuthSuccess(action?: string): Promise<void> {
  if (action && Object.hasOwn(AuthSuccessActions, action)) {
    await AuthSuccessActions[action as keyof typeof AuthSuccessActions]();
  }
}
