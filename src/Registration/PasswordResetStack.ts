import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const options = { title: localize('TITLE')('Password Reset') };

/** The older way to a new password, which most carriers use. */
const LegacyPasswordResetStack: RouteGroup = [
  {
    name: 'PWResetIntro',
    component: lazyScreen(() => import('./passwordReset/passwordResetScreens'), 'PWResetIntro'),
    options,
  },
  {
    name: 'PWResetSetPassword',
    component: lazyScreen(() => import('./passwordReset/passwordResetScreens'), 'PWResetSetPassword'),
    options,
  },
  {
    name: 'PWResetVerificationCode',
    component: lazyScreen(() => import('./passwordReset/passwordResetScreens'), 'PWResetVerificationCode'),
    options,
  },
];

/** Each step takes the place of the one before: going back always leads to the screen that opened the reset. */
export const PasswordResetStack: RouteGroup = [
  {
    name: 'PasswordResetEmailSubmissionScreen',
    component: lazyScreen(
      () => import('./passwordReset/passwordResetScreens'),
      'PasswordResetEmailSubmissionScreen',
    ),
    options,
  },
  {
    name: 'PasswordResetSetNewPasswordScreen',
    component: lazyScreen(
      () => import('./passwordReset/passwordResetScreens'),
      'PasswordResetSetNewPasswordScreen',
    ),
    options,
  },
  {
    name: 'PasswordResetVerificationCodeScreen',
    component: lazyScreen(
      () => import('./passwordReset/passwordResetScreens'),
      'PasswordResetVerificationCodeScreen',
    ),
    options,
  },
  ...LegacyPasswordResetStack,
];
