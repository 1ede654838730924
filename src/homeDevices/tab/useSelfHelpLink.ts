import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { actionOpenSelfHelpCentre } from '@/config/linkActions';
import type { ContentCategoryViewProps } from '@/content/ContentCategoryView';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';

/** Answers the link to the self-help centre as a tap on its card would, as soon as the tutorial is known. */
export function useSelfHelpLink({
  tutorialContentItemLoadState,
  onSelfHelpPress,
}: ContentCategoryViewProps): void {
  const navigation = useAppNavigation();
  const { action }: { action?: string } = useRoute().params ?? {};
  const tutorial = tutorialContentItemLoadState.type;
  const isDue =
    action === actionOpenSelfHelpCentre && (tutorial === 'Success' || tutorial === 'NullResponse');

  const answer = useEffectEvent(() => {
    // Taken off the route, or every later load would open the page again.
    navigation.dispatch(CommonActions.setParams({ action: undefined }));
    if (navigation.isFocused()) onSelfHelpPress();
  });
  useEffect(() => {
    if (isDue) answer();
  }, [isDue]);
}
