import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { navigationActions } from '@/services/navigation/navigationState';
import { showNextScreen } from '@/services/navigation/showNextScreen';
import { saveChoice } from '../dynamicBundling';

/** Tells that the choice wasn't saved. A first one may wait until the next start. */
export function useSaveFailure(): () => void {
  const dispatch = useAppDispatch();
  const isFirstChoice = useAppSelector(({ navigation }) => navigation.navigator === 'DynamicBundle');
  const notNow = { text: localize('BUTTON')('Not Now'), onPress: () => dispatch(navigationActions.tabs({})) };
  return () =>
    systemAlert.alert(
      localize('TITLE')('There was a problem'),
      localize('LABEL')('We were unable to save your service selections.'),
      isFirstChoice ? [notNow, { text: 'OK' }] : undefined,
    );
}

/** The control group takes a bundle as it is; then the app decides anew which screen comes first. */
export function useSaveBundle(): (keys: string[], bundleKey: string) => void {
  const showSaveFailure = useSaveFailure();
  const [save] = useBusyAction(async (keys: string[], bundleKey: string) => {
    if (await saveChoice(keys, bundleKey, keys)) await showNextScreen();
    else showSaveFailure();
  }, showSaveFailure);
  return save;
}
