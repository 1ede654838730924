import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { useNoHardwareBack } from '@/ui/navigation/useNoHardwareBack';
import { GroupTestSummarySubmissionError } from './GroupTestSummarySubmissionError';
import { submitGroupRun } from './submitGroupRun';

type Submission = 'Initial' | 'InProgress' | 'Failure' | 'Success';

export function GroupTestSummarySubmissionScreen({
  navigation,
  route,
}: ScreenProps<'GroupTestSummarySubmissionScreen'>) {
  const { diagnosticGroup } = route.params;
  const [state, setState] = useState<Submission>('Initial');
  const isSubmitting = useRef(false);
  useNoHardwareBack();

  async function attempt(retry: boolean): Promise<void> {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    setState('InProgress');
    setState(await submitGroupRun(diagnosticGroup, retry));
    isSubmitting.current = false;
  }
  const begin = useEffectEvent(() => void attempt(false));
  useEffect(() => begin(), []);

  // While the settings lie on top, it is they that would be replaced.
  const isDone = useIsFocused() && state === 'Success';
  useEffect(() => {
    if (isDone) navigation.replace('GroupTestSummaryScreen', { diagnosticGroup });
  }, [isDone, navigation, diagnosticGroup]);

  if (state === 'Failure') return <GroupTestSummarySubmissionError retryAction={() => void attempt(true)} />;
  return state === 'Success' ? null : <FullScreenLoadingSpinner />;
}
