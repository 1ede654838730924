/*
 * Lists the screens of a claim, from the primer through filing and tracking to the survey and the
 * text message steps, with the header of each. Screens are loaded lazily, so their code is
 * imported when needed. Two helpers build the options: one gives title and info button, the other
 * replaces the way back where a plain step back would be wrong. They set different keys and can
 * therefore be spread together in either order.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { localize } from '@/localization/localize';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { BackButton } from '@/ui/navigation/backButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { InfoButton } from './filing/InfoButton';
import { handleNavigationBack } from './pages/handleNavigationBack';

const title = localize('TITLE');

const header = (text: string): NativeStackNavigationOptions => ({
  title: text,
  headerBackTitle: localize('BUTTON')('Back'),
  // The button decides for itself whether to appear, so it can be set here without a condition.
  headerRight: () => <InfoButton />,
});

/** For a screen from which no single step leads back; a swipe would take that step. */
const leavingBy = (onBack: () => void): NativeStackNavigationOptions => ({
  gestureEnabled: false,
  // The look that the navigator hands over is passed on to the button, with onBack in charge of
  // the press.
  headerLeft: (look) => <BackButton {...look} onBack={onBack} />,
});

/**
 * Used alone by the first survey screen, which thus keeps the usual back button and swipe.
 */
const survey = header(title('Survey'));
/**
 * A function, as the navigation object exists only once a screen is shown. From the second
 * question on, going back leaves through handleNavigationBack instead of returning to the question
 * before.
 */
const begunSurvey = ({ navigation }: { navigation: Pick<AppNavigation, 'popToTop'> }) => ({
  ...survey,
  ...leavingBy(() => handleNavigationBack(navigation)),
});
/**
 * The three text message screens share these options, so a change here shows on all of them.
 */
const verification = header(localize('LABEL')('File a Claim'));

/**
 * Three questions live in one module; they share this import and each picks its own export by
 * name.
 */
const choiceScreens = () => import('./survey/choiceScreens');

/** Claims of the phone product. */
export const ClaimsStack: RouteGroup = [
  {
    name: 'ClaimsPrimer',
    component: lazyScreen(() => import('./filing/ClaimsPrimer'), 'ClaimsPrimer'),
    options: header(title('File or Track')),
  },
  {
    name: 'ClaimsScreen',
    component: lazyScreen(() => import('./filing/ClaimsScreen'), 'ClaimsScreen'),
    // The route goes along here, unlike in the survey, so that handleNavigationBack can take it
    // into account.
    options: ({ navigation, route }) => ({
      ...header(title('File a Claim')),
      ...leavingBy(() => handleNavigationBack(navigation, route)),
    }),
  },
  {
    name: 'ClaimTracking',
    component: lazyScreen(() => import('./pages/ClaimTracking'), 'ClaimTracking'),
    options: header(title('Continue Claim')),
  },
  { name: 'ClaimsNPSRecommendScreen', component: lazyScreen(choiceScreens, 'NPSRecommend'), options: survey },
  {
    name: 'ClaimsNPSEaseOfUseScreen',
    component: lazyScreen(choiceScreens, 'NPSEaseOfUse'),
    options: begunSurvey,
  },
  {
    name: 'ClaimsNPSTimeSpentScreen',
    component: lazyScreen(choiceScreens, 'NPSTimeSpent'),
    options: begunSurvey,
  },
  {
    name: 'ClaimsNPSFeedbackScreen',
    component: lazyScreen(() => import('./survey/NPSFeedback'), 'NPSFeedback'),
    options: begunSurvey,
  },
  {
    name: 'ClaimsNPSThankYouScreen',
    component: lazyScreen(() => import('./survey/NPSThankYou'), 'NPSThankYou'),
    // After the last survey screen the way back goes straight to the top of the stack, without
    // handleNavigationBack.
    options: ({ navigation }) => ({ ...survey, ...leavingBy(() => navigation.popToTop()) }),
  },
  {
    name: 'NotEnrolledClaimScreen',
    component: lazyScreen(() => import('./filing/NotEnrolledClaimScreen'), 'NotEnrolledClaimScreen'),
    options: { title: title('File a Claim'), headerRight: undefined },
  },
  {
    name: 'ClaimsSMSRequestScreen',
    component: lazyScreen(() => import('./sms/ClaimsSMSRequest'), 'ClaimsSMSRequest'),
    options: verification,
  },
  {
    name: 'ClaimsSMSVerifyScreen',
    component: lazyScreen(() => import('./sms/ClaimsSMSVerify'), 'ClaimsSMSVerify'),
    options: verification,
  },
  {
    name: 'ClaimsSMSErrorScreen',
    component: lazyScreen(() => import('./sms/ClaimsSMSError'), 'ClaimsSMSError'),
    options: verification,
  },
];
