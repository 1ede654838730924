/*
 * Gathers the screens of registration into one list and gives the start parameters to those that
 * may be opened first. The list is built once, when the module loads, from single routes and from
 * groups that other modules provide. On each call OnboardingStack returns a new array, in which
 * the starting routes are copies with initialParams; the shared records stay as they are, so one
 * caller's parameters don't reach another.
 */
import type { RouteName } from '@/config/routes';
import { localize } from '@/localization/localize';
import { TradeInStartStack } from '@/TradeInAndDiagnostic/TradeInStartStack';
import { noTitle } from '@/ui/header/noTitle';
import { expectScenes } from '@/ui/illustrations/drawings';
import { colouredWaiting, lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { MFAOptionsStack, OktaSignInStack, UserAuthStack } from './account/UserAuthStack';
import { CarrierSelectionScreen } from './carrier/CarrierSelectionScreen';
import { ConsentStack } from './consent/ConsentStack';
import { CustomerInfoStack } from './contact/CustomerInfoStack';
import { ElectronicConsentStack } from './ElectronicConsentStack';
import { PasswordResetStack } from './PasswordResetStack';

/**
 * Applied while the list below is built, so these titles are settled when the module loads.
 */
const title = localize('TITLE');

/**
 * A name may occur only once in a navigator, and that includes the names inside the spread groups.
 * The order doesn't decide which screen opens first, since OnboardingNavigator passes
 * initialRouteName. CarrierSelectionScreen, its default, is imported directly and so needs no
 * loading of its own. Where headerRight is set to undefined, it overrides what the navigator's
 * default options put there. DeviceLockScreen also turns off the swipe that would go back.
 */
const routes: RouteGroup = [
  {
    name: 'CarrierSelectionScreen',
    component: CarrierSelectionScreen,
    options: noTitle,
  },
  {
    name: 'WelcomeScreen',
    component: lazyScreen(
      () => {
        // Called before the import, so that it runs as soon as the screen is asked for and not
        // only once the module has arrived.
        expectScenes();
        return import('./welcome/WelcomeScreen');
      },
      'WelcomeScreen',
      colouredWaiting,
    ),
    options: noTitle,
  },
  {
    name: 'PushNotificationPermission',
    component: lazyScreen(
      () => import('./permissions/IOSNotificationPermissionScreen'),
      'IOSNotificationPermissionScreen',
      colouredWaiting,
    ),
    options: noTitle,
  },
  ...ConsentStack,
  {
    name: 'PhoneNumberRegistration',
    component: lazyScreen(() => import('./phoneNumber/PhoneNumberRegistration'), 'PhoneNumberRegistration'),
    options: { title: title('Getting Started') },
  },
  ...OktaSignInStack,
  {
    name: 'DeviceLockScreen',
    component: lazyScreen(() => import('./deviceLock/DeviceLockScreen'), 'DeviceLockScreen'),
    options: { title: title('Device Lock'), ...noBackButton, gestureEnabled: false },
  },
  ...TradeInStartStack,
  {
    name: 'OnboardingScreenVistrel',
    component: lazyScreen(() => import('./vistrel/OnboardingScreenVistrel'), 'OnboardingScreenVistrel'),
    options: { title: title('Vistrel Diagnostics'), ...noBackButton, headerRight: undefined },
  },
  ...CustomerInfoStack,
  {
    name: 'GettingStartedScreen',
    component: lazyScreen(() => import('./vistrel/GettingStartedScreen'), 'GettingStartedScreen'),
    options: { title: title('Getting Started'), headerRight: undefined },
  },
  ...MFAOptionsStack,
  ...PasswordResetStack,
  ...ElectronicConsentStack,
  ...UserAuthStack,
];

/** Opened first, they start from what the navigator was given. */
const startingRoutes: readonly RouteName[] = [
  'ConsentScreen',
  'OnboardingContactInfoScreen',
  'VerifyUpdatedEmailScreen',
  'OnboardingAccountCreationConfirmationScreen',
];

/** Everything between a new phone and a registered one. Registered users reach parts of it from their tabs. */
export const OnboardingStack = ({ initialParams }: { initialParams?: object }): RouteGroup =>
  routes.map((route) =>
    startingRoutes.includes(route.name) ? { ...route, initialParams } : route,
  ) as RouteGroup;
