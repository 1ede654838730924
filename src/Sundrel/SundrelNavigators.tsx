/*
 * Builds two stacks from the same selection screens: one for the first choice, which starts with a
 * welcome and a questionnaire, and one for later changes, which starts at the services. Each has
 * its own route list, which routeScreens turns into the screens of the navigator. They differ
 * mainly in the header: the first hides it, the second takes the app's default options.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { backButton } from '@/ui/navigation/backButton';
import { noBackButton } from '@/ui/navigation/noBackButton';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';
import { ConfirmationScreen } from './confirmation/ConfirmationScreen';
import { PickYourServicesScreen } from './pick/PickYourServicesScreen';
import { OnboardingQuestionnaire } from './recommendation/OnboardingQuestionnaire';
import { RecommendedBundleScreen } from './recommendation/RecommendedBundleScreen';
import { ReviewSelectionsScreen } from './review/ReviewSelectionsScreen';
import { SundrelWelcomeScreen } from './welcome/SundrelWelcomeScreen';

/**
 * Both navigators are made from this one pair of components, but each one mounted keeps its own
 * routes and history.
 */
const Stack = createNativeStackNavigator();
const title = 'Sundrel';

/**
 * The swipe back is off on the last screen, so the gesture can't lead from the confirmation into
 * the steps before it.
 */
const SundrelOnboardingStack: RouteGroup = [
  { name: 'SundrelWelcome', component: SundrelWelcomeScreen },
  { name: 'OnboardingQuestionnaire', component: OnboardingQuestionnaire },
  { name: 'RecommendedBundle', component: RecommendedBundleScreen },
  { name: 'ReviewSelections', component: ReviewSelectionsScreen },
  { name: 'PickYourServices', component: PickYourServicesScreen },
  { name: 'Confirmation', component: ConfirmationScreen, options: { gestureEnabled: false } },
];

/** The first choice, in place of the tabs. Its screens draw their own header. */
export const SundrelOnboardingNavigator = () => (
  <Stack.Navigator
    initialRouteName="SundrelWelcome"
    screenOptions={{ title, headerShown: false, statusBarStyle: 'dark' }}
  >
    {routeScreens(Stack, SundrelOnboardingStack)}
  </Stack.Navigator>
);

/**
 * The confirmation loses both ways back, the button and the gesture. Here the header is visible,
 * so turning off the gesture alone would not be enough.
 */
const modifyServicesScreenOptions = {
  // The first of its stack, yet it leads back to the tabs.
  pick: backButton,
  confirmation: { ...noBackButton, gestureEnabled: false },
};

/**
 * The names are the same as in the onboarding, so navigating to 'Confirmation', say, finds its
 * screen in either stack. The order doesn't decide where the stack starts; initialRouteName does,
 * and it names the second entry.
 */
const SundrelModifyServicesStack: RouteGroup = [
  { name: 'ReviewSelections', component: ReviewSelectionsScreen },
  { name: 'PickYourServices', component: PickYourServicesScreen, options: modifyServicesScreenOptions.pick },
  { name: 'Confirmation', component: ConfirmationScreen, options: modifyServicesScreenOptions.confirmation },
];

/** A later change, over the tabs. */
export function SundrelModifyServicesNavigator() {
  // The title is spread in after these, so it wins over a title among the defaults.
  const options = useDefaultScreenOptions();
  return (
    <Stack.Navigator initialRouteName="PickYourServices" screenOptions={{ ...options, title }}>
      {routeScreens(Stack, SundrelModifyServicesStack)}
    </Stack.Navigator>
  );
}
