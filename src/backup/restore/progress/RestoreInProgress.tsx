import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { BackupSdk } from '@/platform/backupSdk';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { logFailure } from '../../run/logFailure';
import { RestoreStatusIcon } from '../../status/statusIcons';
import { type RestoreState, useRestoreState } from '../useRestoreState';
import { RestoreUnderway } from './RestoreUnderway';
import { StateItem } from './StateItem';

export function RestoreInProgress({ route }: ScreenProps<'RestoreInProgress'>) {
  const navigation = useAppNavigation();
  // A tap on the restore's notice opens the screen again, without parameters.
  const [fromScreen] = useState(route.params?.fromScreen);
  const initialState = fromScreen ? 'INPROGRESS' : 'NONE';
  const [restoreState, setRestoreState] = useState<RestoreState>(initialState);
  const isOnboarding = fromScreen === 'ExistingUserSignIn';

  const onRestoreSuccess = () => navigation.replace('RestoreComplete', { fromScreen });
  function onRestoreFailed(): void {
    // From the home, the user stays to try again.
    if (isOnboarding) navigation.replace('RestoreFailure', { fromScreen });
  }

  // An end that comes while the user is on another screen waits for their return.
  const focused = useIsFocused();
  const onChange = useEffectEvent((state: RestoreState) => {
    if (state === 'COMPLETE') onRestoreSuccess();
    if (state === 'FAILED') onRestoreFailed();
  });
  useEffect(() => {
    navigation.setOptions({ headerRight: () => <RestoreStatusIcon restoreState={restoreState} /> });
    if (focused) onChange(restoreState);
  }, [navigation, restoreState, focused]);

  const leave = () =>
    isOnboarding ? navigation.replace('RestoreCategorySelection', { fromScreen }) : navigation.goBack();

  return (
    <Container>
      <RestoreWidget
        initialState={initialState}
        onStateChange={setRestoreState}
        onRestoreCancelled={leave}
        onIdle={() => navigation.popTo('BackupHome')}
      />
      <RestoreUnderway restoreState={restoreState} />
    </Container>
  );
}

interface RestoreWidgetProps {
  /** "NONE" where nobody has pressed "Restore": then it only shows one that runs. */
  initialState: 'INPROGRESS' | 'NONE';
  onStateChange: (state: RestoreState) => void;
  onRestoreCancelled: () => void;
  onIdle: () => void;
}

/** Holds the run, so that its progress draws nothing else anew. */
function RestoreWidget({ initialState, onStateChange, onRestoreCancelled, onIdle }: RestoreWidgetProps) {
  const { retry, ...run } = useRestoreState(initialState, false, onIdle);
  useEffect(() => onStateChange(run.restoreState), [onStateChange, run.restoreState]);
  const stop = () =>
    void BackupSdk.stopRestore().then(onRestoreCancelled, logFailure('Error while stopping restore '));
  return <StateItem {...run} onStop={stop} onRetry={retry} onCancelRestore={onRestoreCancelled} />;
}
