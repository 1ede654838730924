/*
 * Declares the routes for the customer's details during sign-up, with each screen's code loaded
 * through a dynamic import when lazyScreen asks for it. The e-mail verification is the one route
 * that keeps its back button, so a mistyped address can still be corrected; the confirmation also
 * turns off the back gesture.
 */
import { localize } from '@/localization/localize';
import { noTitle } from '@/ui/header/noTitle';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/**
 * Looked up once, when this module loads, and shared by the routes that show a title.
 */
const title = localize('TITLE')('Create an Account');

/** What a new customer confirms between the one-time code and the password, and the word that the account is there. */
export const CustomerInfoStack: RouteGroup = [
  {
    name: 'OnboardingAddressScreen',
    component: lazyScreen(() => import('../account/accountScreens'), 'OnboardingAddressScreen'),
    options: { title, ...noBackButton },
  },
  {
    name: 'OnboardingContactInfoScreen',
    component: lazyScreen(() => import('../account/accountScreens'), 'OnboardingContactInfoScreen'),
    options: { title, ...noBackButton },
  },
  {
    name: 'VerifyUpdatedEmailScreen',
    component: lazyScreen(() => import('../account/accountScreens'), 'VerifyUpdatedEmailScreen'),
    options: { title },
  },
  {
    name: 'OnboardingAccountCreationConfirmationScreen',
    component: lazyScreen(
      () => import('../account/accountScreens'),
      'OnboardingAccountCreationConfirmationScreen',
    ),
    options: { ...noTitle, ...noBackButton, gestureEnabled: false },
  },
];
