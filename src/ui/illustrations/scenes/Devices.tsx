/*
 * Draws four devices on common ground, from back to front: laptop, tablet, phone, watch. The phone
 * and the watch get the same system, so that they look like a pair.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';
import { Laptop, Phone, Tablet, Watch } from '../pieces/devices';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '../pieces/Scene';
import { PlayButton, Shield } from '../pieces/signs';
import type { WelcomePictureProps } from './welcomePicture';

/** A phone among a laptop, a tablet and a watch, all in good order. */
export function Devices({ system, ...room }: WelcomePictureProps) {
  const colors = usePictureColors();
  // The devices end between y 180 and 183, around the middle of the ground's ellipse at 182; after
  // a change of size, y has to be set anew. The hills on the laptop repeat its screen's lower
  // corners of 4, as nothing else cuts them. The shield's x of 36 is half the phone's width.
  return (
    <Scene {...room}>
      <Backdrop />
      <Sparkle x={214} y={52} size={18} color={colors.soft} />
      <Sparkle x={92} y={46} size={12} color={colors.soft} />
      <Ellipse cx={142} cy={182} rx={102} ry={8} fill={colors.light} />
      <Laptop x={28} y={79}>
        <Path
          d="M17 64c20-16 36-22 54-6 18-20 40-26 72-4v27a4 4 0 0 1-4 4H21a4 4 0 0 1-4-4Z"
          fill={colors.soft}
        />
        <Path d="M17 74c24-10 50-8 70 11H21a4 4 0 0 1-4-4Z" fill={colors.main} />
        <Ellipse cx={46} cy={28} rx={9} ry={9} fill={colors.light} />
      </Laptop>
      <Tablet x={178} y={82}>
        <PlayButton x={40} y={42} size={28} />
        <Rect x={12} y={70} width={48} height={5} rx={2.5} fill={colors.white} />
        <Rect x={12} y={70} width={24} height={5} rx={2.5} fill={colors.main} />
      </Tablet>
      <Phone x={118} y={36} width={72} system={system}>
        <Shield x={36} y={62} size={44} />
        <Rect x={16} y={100} width={40} height={5} rx={2.5} fill={colors.soft} />
        <Rect x={22} y={111} width={28} height={5} rx={2.5} fill={colors.light} />
      </Phone>
      <Watch x={214} y={137} system={system} />
    </Scene>
  );
}
