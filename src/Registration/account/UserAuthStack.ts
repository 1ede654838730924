/*
 * Declares three groups of routes as plain data, for navigators to turn into screens. All the
 * screens load lazily from one module, so the first one opened brings the code of the others with
 * it. Fixed options are objects; those that depend on how a route was opened are functions of its
 * params.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');

/** Creating an account and signing in to one. Settings and the backup show these routes too. */
export const UserAuthStack: RouteGroup = [
  {
    name: 'Registration',
    component: lazyScreen(() => import('./accountScreens'), 'Registration'),
    options: { title: title('Register') },
  },
  {
    name: 'SignIn',
    component: lazyScreen(() => import('./accountScreens'), 'SignIn'),
    options: { title: title('Sign In') },
  },
  {
    name: 'MFAPasswordScreen',
    component: lazyScreen(() => import('./accountScreens'), 'MFAPasswordScreen'),
    options: { title: title('Create Account'), gestureEnabled: false },
  },
  {
    name: 'MFACodeScreen',
    component: lazyScreen(() => import('./accountScreens'), 'MFACodeScreen'),
    // Reads params without a guard, so the route has to be opened with them. For 'register' the
    // options of noBackButton are spread in; for 'signIn' the condition is false, and spreading
    // false adds nothing, so the header keeps its back button.
    options: ({ route: { params } }) => ({
      title: params.authMode === 'signIn' ? title('Sign in') : title('Create an Account'),
      ...(params.authMode === 'register' && noBackButton),
    }),
  },
];

/** The choice of where a one-time code goes. */
export const MFAOptionsStack: RouteGroup = [
  {
    name: 'MFAOptionsScreen',
    component: lazyScreen(() => import('./accountScreens'), 'MFAOptionsScreen'),
    options: { title: title('Create Account') },
  },
];

/** Signing in again with the identity provider, whose password page stands beside it. */
export const OktaSignInStack: RouteGroup = [
  {
    name: 'OktaSignInScreen',
    component: lazyScreen(() => import('./accountScreens'), 'OktaSignInScreen'),
    // The swipe back is off in either case; hideBackButton decides about the button alone. When it
    // is missing or false, the spread adds nothing.
    options: ({ route: { params } }) => ({
      title: localize('LABEL')('Welcome back!'),
      gestureEnabled: false,
      ...(params.hideBackButton && noBackButton),
    }),
  },
  {
    name: 'ForgotPasswordWebView',
    component: lazyScreen(() => import('./accountScreens'), 'ForgotPasswordWebView'),
    options: { title: title('Forgot Password') },
  },
];
