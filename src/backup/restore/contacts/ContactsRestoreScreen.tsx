/*
 * Shows a restore of contacts and leaves the screen when it ends. The inner widget starts or joins
 * the run through restoreContacts and keeps its reports; the screen hears of changes in
 * `restoreState` and `error` alone, and navigates by them while it has the focus. A cancellation
 * takes the same path: its end arrives as a report, not as the result of the call.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { SNCRError } from '@/platform/backupSdk';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Container } from '@/ui/screen/Container';
import { RestoreUnderway } from '../progress/RestoreUnderway';
import { StateItem } from '../progress/StateItem';
import { newRun, type RestoreRun } from '../useRestoreState';
import { cancelContactsRestore, restoreContacts } from './contactsRun';

type Standing = Omit<RestoreRun, 'progress'>;

export function ContactsRestoreScreen({ route }: ScreenProps<'ContactsRestoreScreen'>) {
  const navigation = useAppNavigation();
  const focused = useIsFocused();
  const [standing, setStanding] = useState<Standing>(newRun);
  const params = {
    isFromContactRestore: true,
    fromScreen: route.params?.fromScreen ?? 'ContactsRestoreScreen',
  };

  const onContactRestoreSuccess = () => navigation.replace('RestoreComplete', params);
  // While it runs, it stands in the home's place.
  const onContactRestoreCancelled = () =>
    params.fromScreen === 'BackupHome' ? navigation.replace('BackupHome') : navigation.goBack();
  // From other origins a failure leaves the user here, where StateItem is handed `start` for a
  // retry.
  function onContactRestoreFailed(): void {
    if (params.fromScreen === 'ExistingUserSignIn') navigation.replace('RestoreFailure', params);
  }

  // As an effect event it reads the current params without being run again by them. INPROGRESS and
  // PAUSED match no line, and a run cancelled with NO_NETWORK stays here as well.
  const moveOn = useEffectEvent(({ restoreState, error }: Standing) => {
    if (restoreState === 'COMPLETE') onContactRestoreSuccess();
    if (restoreState === 'CANCELLED' && error !== SNCRError.NO_NETWORK) onContactRestoreCancelled();
    // A missing permission can be given, and the restore tried again, from here.
    if (restoreState === 'FAILED' && error !== SNCRError.PERMISSION_NOT_GRANTED) onContactRestoreFailed();
  });
  // With `focused` as a dependency, a run that ended behind another screen is acted on once this
  // one is in front again.
  useEffect(() => {
    if (focused) moveOn(standing);
  }, [standing, focused]);

  return (
    <Container>
      <ContactsRestoreWidget onChange={setStanding} onContactRestoreCancelled={onContactRestoreCancelled} />
      <RestoreUnderway restoreState={standing.restoreState} />
    </Container>
  );
}

/** The SDK may never tell of the end; the user can then cancel again, or leave. */
const longestCancelling = 15_000;

/** Drawing it anew also draws the app's layer of overlays, which a progress report must not. */
const CancellingOverlay = memo(LoadingOverlay);

interface WidgetProps {
  onChange: (standing: Standing) => void;
  onContactRestoreCancelled: () => void;
}

/** Holds the run, so that its progress draws nothing else anew. */
function ContactsRestoreWidget({ onChange, onContactRestoreCancelled }: WidgetProps) {
  const [run, setRun] = useState(newRun);
  const [isCancelling, setCancelling] = useState(false);
  const { restoreState, error } = run;
  const stopListening = useRef<() => void>(undefined);

  // Serves the first try and each retry. A session is dropped before its end is told, so a retry
  // after a failure gets a new one; while a run is still going, this joins it.
  function start(): void {
    setCancelling(false);
    stopListening.current = restoreContacts(setRun);
  }
  const startFirst = useEffectEvent(start);
  // Leaving ends the listening, not the run. The ref is read at the cleanup, so the latest `start`
  // is the one undone.
  useEffect(() => {
    startFirst();
    return () => stopListening.current?.();
  }, []);
  // Progress alone changes neither value, so the parent isn't told of it. `onChange` must stay the
  // same function between renders, as `setStanding` does, or the effect would run after each one.
  useEffect(() => onChange({ restoreState, error }), [onChange, restoreState, error]);
  useTimeout(isCancelling, longestCancelling, () => setCancelling(false));

  // A rejection means the run may go on, so the overlay goes and the user can try again. After a
  // success it stays until a report changes INPROGRESS.
  function onContactRestoreStartCancelling(): void {
    setCancelling(true);
    cancelContactsRestore().catch(() => setCancelling(false));
  }

  return (
    <>
      <StateItem
        {...run}
        onStop={onContactRestoreStartCancelling}
        onRetry={start}
        onCancelRestore={onContactRestoreCancelled}
      />
      <CancellingOverlay visible={isCancelling && restoreState === 'INPROGRESS'} />
    </>
  );
}
