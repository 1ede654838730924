/*
 * Gathers the state behind the dashboard and hands it to the view and the dialogs. The loading
 * state of the features goes two ways: to useHold, and to DashboardView, which draws an indicator
 * or an error from it. A plan card that offers help with a claim calls claimAction, which raises
 * the flag that shows DeviceSupportModal; dismissing the dialog lowers it again.
 */
import { useState } from 'react';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { fileClaimListContent } from '@/techSupport/listContents';
import { useHold } from '@/ui/loading/Together';
import type { FabWidgetProps } from '@/ui/screen/supportButton';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { FeatureAnnouncementModal } from '../announcements/FeatureAnnouncementModal';
import { useFeatureAnnouncements } from '../announcements/useFeatureAnnouncements';
import { DashboardView } from './DashboardView';
import { useScreenContent } from './useScreenContent';

interface DashboardPresenterProps {
  navigation: AppNavigation;
  fabRef: FabWidgetProps['ref'];
}

/** The dashboard's cards, and the two dialogs that open over them. */
export function DashboardPresenter({ navigation, fabRef }: DashboardPresenterProps) {
  const [isSupportShown, setSupportShown] = useState(false);
  const content = useScreenContent({ navigation, claimAction: () => setSupportShown(true) });
  const loading = useFeatureLoading();
  // Holds only while loading. In the state “Error” the hold ends, so the view can show its error
  // with the retry.
  useHold(loading.state === 'Loading');
  const announcing = useFeatureAnnouncements({ analytics: useAnalytics() });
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
