/*
 * Saves the IMEI, checks Find My and picks the next screen. The steps run one after another, so if
 * saving fails there is neither a check nor a move.
 */
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { saveImei } from '@/services/imeiStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { FindMyIphoneStatus, findMyIphoneStatus } from '../../findMy/findMyIphoneStatus';
import { openOutcome } from '../thisDevice';
import { ImeiCollection } from './ImeiCollection';

export function ImeiCollectionScreen() {
  const navigation = useAppNavigation();
  const [submit, isSubmitting] = useBusyAction(async (imei: string) => {
    await saveImei(imei);
    const status = await findMyIphoneStatus();
    // The user may have left during the two waits; navigating then would pull them away from
    // another screen.
    if (!navigation.isFocused()) return;
    if (status === FindMyIphoneStatus.DISABLED) openOutcome(navigation);
    else navigation.navigate('FindMyIPhoneScreen');
  }, ignore);
  return <ImeiCollection submit={submit} isSubmitting={isSubmitting} />;
}
