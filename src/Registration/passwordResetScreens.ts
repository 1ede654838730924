/** The screens of one flow come in one piece: the user goes through them one after another. */

export { PasswordResetVerificationCodeScreen } from './passwordReset/codeStep/PasswordResetVerificationCodeScreen';
export { PasswordResetEmailSubmissionScreen } from './passwordReset/emailStep/PasswordResetEmailSubmissionScreen';
export { PWResetIntro } from './passwordReset/legacy/PWResetIntro';
export { PWResetSetPassword } from './passwordReset/legacy/PWResetSetPassword';
export { PWResetVerificationCode } from './passwordReset/legacy/PWResetVerificationCode';
export { PasswordResetSetNewPasswordScreen } from './passwordReset/passwordStep/PasswordResetSetNewPasswordScreen';
