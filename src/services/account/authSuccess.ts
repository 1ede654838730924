import { StackActions } from '@react-navigation/native';
import { storePromise } from '../appStore';
import { navigationRef } from '../navigation/navigationRef';
import { navigationActions } from '../navigation/navigationState';

/** Where a screen of the account flows leads once the user is signed in; its route says which. */
const AuthSuccessActions = {
  goBack: () => {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  goToBackupWelcomeScreen: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace('BackupWelcomeScreen'));
  },
  /** The initial screen decides anew what comes next, and stays there when that fails. */
  postOnboarding: async () => {
    const store = await storePromise;
    store.dispatch(navigationActions.initial({}));
  },
};

export async function handleAuthSuccess(action?: string): Promise<void> {
  if (action && Object.hasOwn(AuthSuccessActions, action)) {
    await AuthSuccessActions[action as keyof typeof AuthSuccessActions]();
  }
}
