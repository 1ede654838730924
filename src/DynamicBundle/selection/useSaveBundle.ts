import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { showNextScreen } from '@/services/navigation/showNextScreen';
import { saveServiceSelections } from '../dynamicBundling';

export const showSaveFailure = (): void =>
  systemAlert.alert(
    localize('TITLE')('There was a problem'),
    localize('LABEL')('We were unable to save your service selections.'),
  );

/** The control group takes a bundle as it is; then the app decides anew which screen comes first. */
export function useSaveBundle(): (keys: string[], bundleKey: string) => void {
  const [save] = useBusyAction(async (keys: string[], bundleKey: string) => {
    if (await saveServiceSelections(keys, bundleKey, keys)) await showNextScreen();
    else showSaveFailure();
  }, showSaveFailure);
  return save;
}
