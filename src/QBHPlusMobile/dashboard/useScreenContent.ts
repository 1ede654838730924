/*
 * Turns the features into what the dashboard shows. The notification cards come from their own
 * hook, while the configured plan links go through mapPlanLink, which gets the actions that a
 * tapped card may need.
 */
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { HomeNotificationCard } from '../notifications/notificationCard';
import { useNotificationCards } from '../notifications/useNotificationCards';
import { mapPlanLink } from '../plan/mapPlanLink';
import type { PlanCardRecord } from '../plan/PlanCard';

export interface HomeDashboardContent {
  notificationCards: HomeNotificationCard[];
  planCards: PlanCardRecord[];
  planSectionHeader?: string;
}

interface ScreenActions {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Offers help with a claim. */
  claimAction: () => void;
}

/**
 * Compared exactly, capitals included: “Your Plan” is replaced by the localized header, which
 * reads “My Plan” in the tests, whereas “Your plan” is shown as it came.
 */
const defaultHeader = 'Your Plan';
const localizedHeader = localize('TITLE')('My Plan');

export function useScreenContent({ navigation, claimAction }: ScreenActions): HomeDashboardContent {
  const analytics = useAnalytics();
  const theme = useTheme();
  const { planCardsFeature } = useFeatures();
  const header = planCardsFeature?.sectionHeader ?? undefined;
  // Without the plan feature the list is empty. flatMap lets mapPlanLink leave a link out by
  // returning an empty list, so an unknown type such as “SOON” draws no card.
  return {
    notificationCards: useNotificationCards({ navigation }),
    planCards: (planCardsFeature?.cards ?? []).flatMap(
      mapPlanLink({ navigation, theme, analytics, claimAction }),
    ),
    planSectionHeader: header === defaultHeader ? localizedHeader : header,
  };
}

/** @offered The name that it is also known by; a hook is called by its `use…` name. */
export { useScreenContent as GetScreenContent };
