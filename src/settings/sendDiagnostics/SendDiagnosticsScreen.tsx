/*
 * Shows the screen from which diagnostics are sent, with the dialogs for the result. The outer
 * component creates the presenter and spreads its state and handlers into the content. That one
 * state decides what lies on top, the loading overlay, the success dialog or the error dialog, so
 * no two of them are asked for at once. Reaching success also leads to a request for a rating.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { processCheckinCommand } from '@/diagnostics/checkin';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Container } from '@/ui/screen/Container';
import { Body, Title } from '@/ui/text/typography';
import { DiagnosticImage } from './DiagnosticImage';
import { SendDiagnosticsErrorModal, SendDiagnosticsSuccessModal } from './resultModals';
import { useSendDiagnosticsScreenPresenter } from './useSendDiagnosticsScreenPresenter';

export function SendDiagnosticsScreen({ route }: Pick<ScreenProps<'SendDiagnosticsScreen'>, 'route'>) {
  // The tracker and the command go in as arguments, so the presenter's flow doesn't depend on
  // where they come from. The command has to resolve to true for a send that worked.
  const presenter = useSendDiagnosticsScreenPresenter({
    analyticsTracker: useAnalytics(),
    sendDiagnostics: processCheckinCommand,
  });
  return (
    <Container route={route} contentContainerStyle={styles.fullHeight}>
      <SendDiagnosticsScreenContent {...presenter} />
    </Container>
  );
}

/**
 * The props are typed as whatever the presenter returns, so a handler renamed there no longer
 * compiles here.
 */
function SendDiagnosticsScreenContent({
  state,
  onSendDiagnosticsButtonPress,
  onModalDismiss,
  onRetryButtonPress,
}: ReturnType<typeof useSendDiagnosticsScreenPresenter>) {
  const history = useInAppPersistence();
  // An effect event reads the history of the latest render without being a dependency, so a change
  // of the history starts no further timer. A failed request is swallowed, because the send itself
  // has worked.
  const askForReview = useEffectEvent(() =>
    appRating(false, ReviewTrigger.DIAGNOSTICS_SENT, history).catch(ignore),
  );
  // Not cancelled: a success counts also when its dialog is dismissed at once.
  useEffect(() => {
    // Runs when the state changes to Success, not at each render while it stays there. Error,
    // Loading, Success gives one request; a new send after a dismissal reaches Success again and
    // gives another.
    if (state === 'Success') setTimeout(askForReview, 1000);
  }, [state]);

  return (
    <View style={styles.column}>
      <DiagnosticImage />
      <Title accessibilityRole="header" style={styles.centred}>
        {localize('TITLE')('Send Diagnostics')}
      </Title>
      <Body style={styles.centred}>
        {localize('LABEL')(
          'Sending diagnostics to tech support analysts gives them the latest information about your device to better identify and assist with tech issues.',
        )}
      </Body>
      <DarkButton title={localize('BUTTON')('Send Diagnostics')} onPress={onSendDiagnosticsButtonPress} />
      <LoadingOverlay visible={state === 'Loading'} />
      <SendDiagnosticsSuccessModal visible={state === 'Success'} onDismiss={onModalDismiss} />
      <SendDiagnosticsErrorModal
        visible={state === 'Error'}
        onDismiss={onModalDismiss}
        onRetryButtonPress={onRetryButtonPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fullHeight: { flexGrow: 1 },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  centred: { textAlign: 'center' },
});
