/*
 * Shows the name of the user's device in a dashboard card. The title and subHeader come from the
 * caller, the name from useSynthesizedDevice, and a tap hands DEVICE_CARD to the caller, who
 * chooses the screen.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useSynthesizedDevice } from '@/services/devices/useSynthesizedDevice';
import { lineIcon } from '@/ui/icons/icon';
import { Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';
import { InnerBox } from './InnerBox';

const DeviceIcon = lineIcon(Smartphone);

/**
 * onPress is kept out of the spread because the frame's own takes no argument.
 */
export function DeviceCard({ onPress, ...texts }: DashboardCardProps) {
  const { deviceIconColor } = useTheme().colors;
  const { name } = useSynthesizedDevice();
  const type = DashboardCardType.DEVICE_CARD;
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={() => onPress(type)}>
      <InnerBox icon={<DeviceIcon width={28} height={28} fill={deviceIconColor} />}>
        <Subhead>{name}</Subhead>
      </InnerBox>
    </CardFrame>
  );
}
