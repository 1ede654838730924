/*
 * Draws a phone with a shield and two bars in front of a disc, hidden from screen readers. The
 * scene is laid out in 100 by 100 units, whatever the size. Both bars are centred on 23, half of
 * the phone's width of 46: 11 + 24 / 2 and 15 + 16 / 2.
 */
import { View } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Scene } from '@/ui/illustrations/pieces/Scene';
import { Shield } from '@/ui/illustrations/pieces/signs';

/** Stands for every enrolled phone, tablet and watch. */
export function RegisteredPhone({ size }: { size: number }) {
  const colors = usePictureColors();
  return (
    <View aria-hidden testID="registered-phone">
      <Scene width={size} height={size} size={[100, 100]}>
        <Circle cx={50} cy={52} r={42} fill={colors.light} />
        <Phone x={27} y={3} width={46}>
          <Shield x={23} y={40} size={30} />
          <Rect x={11} y={64} width={24} height={4} rx={2} fill={colors.soft} />
          <Rect x={15} y={72} width={16} height={4} rx={2} fill={colors.light} />
        </Phone>
      </Scene>
    </View>
  );
}
