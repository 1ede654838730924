/*
 * Draws a spinner, an error with a retry, or the notice that the documents are on their way, and
 * gives way to the plan's own screen once a plan is known. Two loads decide which, that of the
 * protection and that of the features, while the plan itself comes from `useProtectionDetails`.
 * Waiting goes before failure and failure before the notice, so the notice needs both loads to
 * have ended without an error.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { Whitelabel } from '@/platform/whitelabel';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useProtectionLoading } from '@/services/protection/protectionInfo';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Container } from '@/ui/screen/Container';
import { ErrorView } from '@/ui/screen/ErrorView';
import { NotEnrolledNotice } from '../NotEnrolledNotice';

const label = localize('LABEL');

/** Opens whenever no plan is known. That there is none, it says only once the gateway has. */
export function NotEnrolledProtectionScreen() {
  const navigation = useAppNavigation();
  const { shouldShowCard, policy, friendlyModelName } = useProtectionDetails();
  const loads = [useProtectionLoading(), useFeatureLoading()];
  const failures = loads.filter((load) => load.state === 'Error');

  // Replaces this screen instead of putting the plan on top of it: on the way back the user would
  // otherwise land here and at once be sent forward again.
  useEffect(() => {
    if (!shouldShowCard || !policy) return;
    navigation.replace('ProtectionScreen', { friendlyModelName: friendlyModelName ?? undefined, policy });
  }, [navigation, shouldShowCard, policy, friendlyModelName]);

  // Asks again only for what failed; a load that succeeded is left alone.
  const retry = () => {
    for (const failure of failures) failure.retry();
  };
  // A known plan counts as waiting too. The effect runs after the drawing, and without this the
  // notice could flash up before the plan opens.
  const isWaiting = shouldShowCard || loads.some(({ state }) => state === 'Loading');
  return (
    <Container>
      {isWaiting && <BusyIndicator style={styles.waiting} />}
      {!isWaiting && (failures.length > 0 ? <ErrorView retryAction={retry} /> : <Presenter />)}
    </Container>
  );
}

const Presenter = () => (
  <NotEnrolledNotice
    subject="documents"
    title={
      Whitelabel.whitelabel === 'z418'
        ? label('Your coverage documents are on their way!')
        : label('Your protection documents and deductible information are on their way!')
    }
  />
);

const styles = StyleSheet.create({ waiting: { marginTop: 160 } });
