/*
 * Puts the dashboard view on screen together with the two modals that can lie over it. The content
 * hook receives the navigation and a claim action that only sets local state, so a claim starts in
 * the support modal here and not on another route. The announcement state comes whole from its own
 * hook and is spread into its modal, which needs the navigation besides for the actions of its
 * buttons.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { fileClaimListContent } from '@/techSupport/listContents';
import { useLiveHelpLink } from '@/techSupport/useLiveHelpLink';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { FeatureAnnouncementModal } from './announcements/FeatureAnnouncementModal';
import { useFeatureAnnouncements } from './announcements/useFeatureAnnouncements';
import { DashboardView } from './DashboardView';
import { useScreenContent } from './useScreenContent';

/** The first thing that a customer of the home product sees. */
export function Dashboard({ route }: Pick<ScreenProps<'Dashboard'>, 'route'>) {
  const navigation = useAppNavigation();
  // Set by the claim action and cleared when the support modal is dismissed; nothing else touches
  // it.
  const [isSupportShown, setSupportShown] = useState(false);
  const content = useScreenContent({ navigation, claimAction: () => setSupportShown(true) });
  const loading = useFeatureLoading();
  const announcing = useFeatureAnnouncements({ analytics: useAnalytics() });
  const fabRef = useLiveHelpLink(route.params);
  const { defaultIconColor } = useTheme().colors;

  return (
    <>
      <DashboardView {...content} loading={loading} fabRef={fabRef} />
      <DeviceSupportModal
        visible={isSupportShown}
        openListProps={fileClaimListContent(defaultIconColor)}
        onDismiss={() => setSupportShown(false)}
      />
      <FeatureAnnouncementModal {...announcing} navigation={navigation} />
    </>
  );
}
