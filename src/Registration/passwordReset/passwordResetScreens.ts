/** The screens of one flow come in one piece: the user goes through them one after another. */

export { PasswordResetVerificationCodeScreen } from './codeStep/PasswordResetVerificationCodeScreen';
export { PasswordResetEmailSubmissionScreen } from './emailStep/PasswordResetEmailSubmissionScreen';
export { PWResetIntro } from './legacy/PWResetIntro';
export { PWResetSetPassword } from './legacy/PWResetSetPassword';
export { PWResetVerificationCode } from './legacy/PWResetVerificationCode';
export { PasswordResetSetNewPasswordScreen } from './passwordStep/PasswordResetSetNewPasswordScreen';
