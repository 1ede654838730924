import { useIsRegistered } from '@/services/appStore';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { FabWidgetProps } from '@/ui/screen/supportButton';

const FabWidget = lazyScreen(() => import('@/techSupport/FabWidget'), 'FabWidget', null);

/** Only a registered install has support to offer, so nobody else loads it. */
export function SupportButton(props: FabWidgetProps) {
  const isRegistered = useIsRegistered();
  return isRegistered ? <FabWidget {...props} /> : props.customFab;
}
