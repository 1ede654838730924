// One script for the whole restore: its end must show also when the network has gone.

export { ContactsRestoreScreen } from './contacts/ContactsRestoreScreen';
export { ContactsRestoreCategorySelection, ExistingUserContactRestoreScreen } from './contacts/doors';
export { RestoreComplete, RestoreFailure } from './endScreens';
export { RestoreInProgress } from './progress/RestoreInProgress';
export { RestoreCategorySelection } from './selection/RestoreCategorySelection';
export { AndroidSMSAppResetScreen } from './sms/AndroidSMSAppResetScreen';
