import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { saveImei } from '@/services/imeiStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { FindMyIphoneStatus, findMyIphoneStatus } from '../../findMy/findMyIphoneStatus';
import { tellNotChecked } from '../findMy/findMyAlerts';
import { openOutcome } from '../thisDevice';
import { ImeiCollection } from './ImeiCollection';

export function ImeiCollectionScreen() {
  const navigation = useAppNavigation();
  const [submit, isSubmitting] = useBusyAction(async (imei: string) => {
    await saveImei(imei);
    const status = await findMyIphoneStatus();
    if (!navigation.isFocused()) return;
    if (status === FindMyIphoneStatus.DISABLED) return openOutcome(navigation);
    navigation.navigate('FindMyIPhoneScreen');
    // That screen takes it to be on.
    if (status === FindMyIphoneStatus.ERROR) tellNotChecked();
  }, ignore);
  return <ImeiCollection submit={submit} isSubmitting={isSubmitting} />;
}
