/*
 * Shows what one bundle contains and lets the user take it. The route carries just the bundle's
 * key, from which the screen looks up the texts, the picture and the services. What the button
 * does depends on the group: the experiment group goes on to edit the selection, other users save
 * it at once. Pressing a service opens its details and leaves the selection alone.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Body, Caption1, Title3 } from '@/ui/text/typography';
import { FloatingButton } from '../parts/buttons';
import { CreditsRemaining } from '../parts/CreditsPanel';
import { ImageHeaderScreen } from '../parts/ImageHeaderScreen';
import { ServiceCard } from '../parts/ServiceCard';
import { fetchBundle, getHeaderImage, serviceKeysOf } from '../selection/bundles';
import type { DynamicBundleService, ServiceBundle } from '../selection/bundleTypes';
import { creditsOf, MAX_CREDITS } from '../selection/credits';
import { EditServiceSelectionEvent, ViewServiceEvent } from '../selection/dynamicBundleEvents';
import { useIsInExperimentGroup } from '../selection/useIsInExperimentGroup';
import { useSaveBundle } from '../selection/useSaveBundle';

const label = localize('LABEL');
const button = localize('BUTTON');

export function BundleDetailsScreen({ route }: Pick<ScreenProps<'BundleDetailsScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  // May be undefined, and the code below allows for it: the title becomes empty, no services are
  // listed and the button does nothing.
  const bundle = fetchBundle(route.params?.bundle);
  const isInExperimentGroup = useIsInExperimentGroup();
  const saveBundle = useSaveBundle();

  // The save comes before the event, so an edit is tracked for the experiment group only, which
  // alone gets to the editing screen. The bundle's key travels with the service keys, so the next
  // screen knows where the selection started.
  const take = () => {
    if (!bundle) return;
    const services = serviceKeysOf(bundle);
    if (!isInExperimentGroup) return saveBundle(services, bundle.key);
    analytics.trackEvent(EditServiceSelectionEvent(bundle.analyticsName, 'Bundle screen'));
    navigation.navigate('ServiceSelectionScreen', {
      services,
      bundleKey: bundle.key,
      existingUserFlow: route.params?.existingUserFlow,
    });
  };
  // The key identifies the service in the app, while `analyticsName` is what the reports show.
  const view = ({ key, analyticsName }: DynamicBundleService) => {
    analytics.trackEvent(ViewServiceEvent(analyticsName));
    navigation.navigate('ServiceDetailsScreen', { service: key });
  };

  return (
    <ImageHeaderScreen
      navigation={navigation}
      title={bundle?.screenTitle ?? ''}
      headerImage={getHeaderImage(bundle)}
      FixedContent={
        <FloatingButton
          title={
            isInExperimentGroup ? button('View and Edit Selection') : button('Start Using Selected Services')
          }
          onPress={take}
        />
      }
      scrollableContent={<Presenter bundle={bundle} onPressService={view} />}
    />
  );
}

/**
 * The bundle is optional here too, so the presenter can be drawn when the lookup found nothing.
 */
interface PresenterProps {
  bundle?: ServiceBundle;
  onPressService: (service: DynamicBundleService) => void;
}

/**
 * The used credits are summed from the services and not stored with the bundle. A bundle of 80
 * credits out of 100 leaves 20; without a bundle the empty list is summed.
 */
const Presenter = ({ bundle, onPressService }: PresenterProps) => (
  <>
    <Body>{bundle?.header}</Body>
    <CreditsRemaining creditsUsed={creditsOf(bundle?.services ?? [])} total={MAX_CREDITS} />
    <Title3 accessibilityRole="header" style={styles.heading}>
      {label('Included Services:')}
    </Title3>
    {bundle?.services.map((service) => (
      <ServiceCard key={service.key} service={service} onPress={onPressService} />
    ))}
    <Caption1 style={styles.lastLine}>
      {label(
        'Do you like most of these services but want to see what else is available? Select it and customize this group in the next step.',
      )}
    </Caption1>
  </>
);

/**
 * The wide margin under the last line lets it scroll clear of the floating button, which stays
 * fixed over the content.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 12 },
  lastLine: { marginTop: 12, marginBottom: 90 },
});
