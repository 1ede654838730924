/*
 * Connects the list of bundles with the saved selection, the analytics and the next step. The
 * presenter gets data and two callbacks: one takes the choice, the other opens a bundle's details.
 * The experiment group goes on to edit the services, while other users save the bundle straight
 * away.
 */
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { bundles, serviceKeysOf, useSelectedBundle } from '../selection/bundles';
import type { ServiceBundle } from '../selection/bundleTypes';
import { EditServiceSelectionEvent, ViewServiceBundleEvent } from '../selection/dynamicBundleEvents';
import { useIsInExperimentGroup } from '../selection/useIsInExperimentGroup';
import { useSaveBundle } from '../selection/useSaveBundle';
import { useSelectedServices } from '../selection/useSelectedServices';
import { Presenter } from './BundleSelectionPresenter';

export function BundleSelectionScreen({ route }: Pick<ScreenProps<'BundleSelectionScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const isInExperimentGroup = useIsInExperimentGroup();
  const saveBundle = useSaveBundle();
  // Handed on unchanged to both following screens, so the flow still knows at its end where it
  // began.
  const existingUserFlow = route.params?.existingUserFlow;

  // No bundle means a custom one, which goes on with the key 'custom' and an empty list, so the
  // editing screen starts with nothing ticked.
  const submit = (bundle?: ServiceBundle) => {
    const bundleKey = bundle?.key ?? 'custom';
    const services = bundle ? serviceKeysOf(bundle) : [];
    if (!isInExperimentGroup) return saveBundle(services, bundleKey);
    analytics.trackEvent(EditServiceSelectionEvent(bundle?.analyticsName ?? 'Custom', 'Onboarding'));
    navigation.navigate('ServiceSelectionScreen', { services, bundleKey, existingUserFlow });
  };
  // Runs when the body of a card is pressed; the choice in the presenter stays as it is.
  const view = ({ key, analyticsName }: ServiceBundle) => {
    analytics.trackEvent(ViewServiceBundleEvent(analyticsName));
    navigation.navigate('BundleDetailsScreen', { bundle: key, existingUserFlow });
  };

  return (
    <Presenter
      bundles={bundles}
      isInExperimentGroup={isInExperimentGroup}
      defaultBundleKey={useSelectedBundle()?.key}
      selectedServices={useSelectedServices()}
      onSubmit={submit}
      onPressBundle={view}
    />
  );
}
