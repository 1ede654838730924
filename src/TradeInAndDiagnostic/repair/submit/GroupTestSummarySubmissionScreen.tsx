/*
 * Submits the group's waiting run as soon as it mounts and then gives way to the summary. The
 * outcome state steers both the rendering and the navigation: a failure offers a retry, a success
 * replaces this screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { useNoHardwareBack } from '@/ui/navigation/useNoHardwareBack';
import { GroupTestSummarySubmissionError } from './GroupTestSummarySubmissionError';
import { submitGroupRun } from './submitGroupRun';

export function GroupTestSummarySubmissionScreen({
  navigation,
  route,
}: ScreenProps<'GroupTestSummarySubmissionScreen'>) {
  const { diagnosticGroup } = route.params;
  const [outcome, setOutcome] = useState<'Failure' | 'Success'>();
  const [submit, isSubmitting] = useBusyAction(
    async (retry: boolean) => setOutcome(await submitGroupRun(diagnosticGroup, retry)),
    ignore,
  );
  useNoHardwareBack();

  // The effect event lets the mount effect call submit without listing it as a dependency, which
  // could otherwise submit again on a later render.
  const begin = useEffectEvent(() => submit(false));
  useEffect(() => begin(), []);

  // While the settings lie on top, it is they that would be replaced.
  const isDone = useIsFocused() && outcome === 'Success';
  useEffect(() => {
    if (isDone) navigation.replace('GroupTestSummaryScreen', { diagnosticGroup });
  }, [isDone, navigation, diagnosticGroup]);

  // During a retry the outcome still reads 'Failure', so isSubmitting is what brings the spinner
  // back.
  if (outcome === 'Failure' && !isSubmitting)
    return <GroupTestSummarySubmissionError retryAction={() => submit(true)} />;
  // Success renders nothing, as the replacement follows once the screen has focus.
  return outcome === 'Success' ? null : <FullScreenLoadingSpinner />;
}
