/*
 * Holds the selection while the user edits it, then saves it and moves on. It starts from the
 * services in the route, or from the saved ones when the route brings none. Submitting runs in a
 * fixed order: save, refresh the features, navigate; a false from either of the first two stops it
 * and makes the presenter show the failure.
 */
import { HeaderShownContext } from '@react-navigation/elements';
import { useContext, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/config/routes';
import { refreshAppInstallInfo } from '@/services/features/features';
import { showNextScreen } from '@/services/navigation/showNextScreen';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { saveChoice } from '../dynamicBundling';
import { useSelectedServices } from '../selection/useSelectedServices';
import { Presenter } from './ServiceSelectionPresenter';

export function ServiceSelectionScreen({ route }: Pick<ScreenProps<'ServiceSelectionScreen'>, 'route'>) {
  const { services, bundleKey, existingUserFlow } = route.params;
  const navigation = useAppNavigation();
  const saved = useSelectedServices() ?? [];
  // The initial value counts only on the first render, so a later change to the saved services
  // doesn't overwrite the edits.
  const [selection, setSelection] = useState(services.length > 0 ? services : saved);
  const hasHeader = useContext(HeaderShownContext);
  const { top } = useSafeAreaInsets();

  const submit = async () => {
    if (!(await saveChoice(selection, bundleKey, saved))) return false;
    // With the old features, the app would open this flow again.
    if (!(await refreshAppInstallInfo())) return false;
    // An existing user returns to the first screen of the stack; otherwise the app picks the next
    // screen.
    if (existingUserFlow) navigation.popToTop();
    else await showNextScreen();
    return true;
  };

  // A visible header already covers the top inset, so adding it again would leave a gap.
  return (
    <Presenter
      selectedServiceTypes={selection}
      onValueChanged={setSelection}
      onPressService={({ key }) => navigation.navigate('ServiceDetailsScreen', { service: key })}
      onSubmit={submit}
      submitDisabled={selection.length === 0}
      topInset={hasHeader ? 0 : top}
    />
  );
}
