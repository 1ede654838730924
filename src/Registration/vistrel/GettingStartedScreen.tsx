/*
 * Collects a region, a Vistrel number and an invoice number, hands them to savePlan and shows an
 * alert if that answers with a failure. The inputs are controlled from here, so what they show is
 * also what is sent. useBusyAction wraps the submission and supplies the flag behind the button's
 * loading state and the overlay. When there is no failure the action simply ends, without
 * navigating from here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { Alert } from '@/ui/alerts/Alert';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/forms/RegistrationFormStyles';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Title2 } from '@/ui/text/typography';
import { InvoiceNumberInput } from './InvoiceNumberInput';
import { type PlanFailure, type Region, savePlan } from './savePlan';
import { VistrelNumberInput } from './VistrelNumberInput';

const title = localize('TITLE');

/**
 * The Record type demands an entry for each PlanFailure, so a new kind of failure doesn't compile
 * until it has its texts.
 */
const failureTexts: Record<PlanFailure, { title: string; body: string }> = {
  serverError: {
    title: title('Server Error'),
    body: title("We're working on fixing the problem. Please try again later."),
  },
  planNotFound: {
    title: title('Record not found'),
    body: title('Double-check your Vistrel or invoice number and try entering it again.'),
  },
};

/** Asks for the plan and the invoice of a customer whose phone is about to be tested in a store. */
export function GettingStartedScreen() {
  const { bottom } = useSafeAreaInsets();
  const [vistrelNumber, setVistrelNumber] = useState('');
  const [invoiceNumber, setInvoiceNumber] = useState('');
  // The drop-down starts with this value, so a region is sent even if the user never touches it.
  const [region, setRegion] = useState<Region>('AU');
  // Kept apart from the kind of failure, so the alert doesn't lose its texts when it is hidden.
  // The first value of failure is never seen, as a real one is set before the alert is shown.
  const [isAlertShown, setAlertShown] = useState(false);
  const [failure, setFailure] = useState<PlanFailure>('serverError');

  // Only a failure that savePlan returns gets as far as the alert; a thrown error ends the action
  // before that.
  const [submit, isBusy] = useBusyAction(async () => {
    const outcome = await savePlan({ region, vistrelNumber, invoiceNumber });
    if (!outcome) return;
    // Chooses the texts of the alert that the next line opens: 'planNotFound', for example, brings
    // up "Record not found".
    setFailure(outcome);
    setAlertShown(true);
  }, ignore);

  // With 'handled', a tap on a control in the scroll view works at once while the keyboard is up,
  // instead of only closing it. The button waits until both numbers hold some text, and whether
  // they belong to a plan shows only after submitting.
  return (
    <Container>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Title2 accessibilityRole="header" style={styles.heading}>
          {title("What's your Vistrel number and invoice number?")}
        </Title2>
        <VistrelNumberInput
          value={vistrelNumber}
          onChangeValue={setVistrelNumber}
          region={region}
          onChangeRegion={setRegion}
        />
        <InvoiceNumberInput
          title={title('Invoice Number')}
          value={invoiceNumber}
          placeholder="5554443"
          onChangeValue={setInvoiceNumber}
        />
      </ScrollView>
      <View style={[styles.bottom, { paddingBottom: bottom + 12 }]}>
        <DarkButton
          testID="continue-btn"
          title={localize('BUTTON')('Submit')}
          disabled={!vistrelNumber || !invoiceNumber}
          isLoading={isBusy}
          onPress={submit}
        />
      </View>
      <LoadingOverlay visible={isBusy} />
      <Alert
        isVisible={isAlertShown}
        setIsVisible={setAlertShown}
        {...failureTexts[failure]}
        hideExitButton
        primaryButtonText={title('Got it')}
        onPressPrimaryButton={() => setAlertShown(false)}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24 },
  heading: { marginBottom: 24 },
  bottom: { marginHorizontal: 32 },
});
