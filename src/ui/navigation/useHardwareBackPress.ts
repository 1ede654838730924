import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useBackListener } from './useBackListener';

/** Takes over Android's back button for as long as the component is mounted, also under other screens. */
export function useHardwareBackPress({ onHardwareBackPress }: { onHardwareBackPress: () => unknown }): void {
  const act = async () => onHardwareBackPress();
  useBackListener(() => {
    act().catch(ignore);
    return true;
  }, isAndroid);
}
