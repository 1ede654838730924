/*
 * Lists the two pages that explain a trade-in and the registration after them. It is a plain
 * array, not a function as in the other trade-in groups, because none of its routes takes initial
 * parameters. The explaining pages carry the options for no back button, which the registration
 * leaves out.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/**
 * Called at module load, so each title is looked up once.
 */
const title = localize('TITLE');

/** What a new user of a trade-in sees, the user agreement aside. */
export const TradeInStartStack: RouteGroup = [
  {
    name: 'OnboardingHowToSteps1To3Screen',
    component: lazyScreen(
      () => import('./tradeIn/howItWorks/OnboardingHowToSteps1To3Screen'),
      'OnboardingHowToSteps1To3Screen',
    ),
    options: { title: title('How Does Trade-In Work? (1/2)'), ...noBackButton },
  },
  {
    name: 'OnboardingHowToSteps4To5Screen',
    component: lazyScreen(
      () => import('./tradeIn/howItWorks/OnboardingHowToSteps4To5Screen'),
      'OnboardingHowToSteps4To5Screen',
    ),
    options: { title: title('How Does Trade-In Work? (2/2)'), ...noBackButton },
  },
  {
    name: 'TradeInRegistration',
    component: lazyScreen(() => import('./tradeIn/registration/TradeInRegistration'), 'TradeInRegistration'),
    options: { title: title('Getting Started') },
  },
];
