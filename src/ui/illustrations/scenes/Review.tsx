/*
 * Draws a held phone with a heart on it and a bubble with a row of stars above. Only the phone is
 * cut to the backdrop; the bubble is painted later and stays whole.
 */
import { Path } from 'react-native-svg';
import { HeldPhone } from '../pieces/HeldPhone';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, CutToBackdrop, Scene, Sparkle } from '../pieces/Scene';
import { Heart, Star } from '../pieces/signs';
import type { WelcomePictureProps } from './welcomePicture';

/**
 * Middles of the stars, 32 apart around 140, which is also the bubble's middle and the x of its
 * tip. They serve as React keys too, so they must differ.
 */
const stars = [76, 108, 140, 172, 204];

/** A phone with a speech bubble of five stars. */
export function Review({ system, ...room }: WelcomePictureProps) {
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Sparkle x={70} y={112} size={14} color={colors.soft} />
      <Sparkle x={214} y={140} size={18} color={colors.soft} />
      <CutToBackdrop>
        <HeldPhone x={102} y={20} system={system}>
          <Heart x={38} y={117} size={28} />
        </HeldPhone>
      </CutToBackdrop>
      <Path
        d="M69 36h142a18 18 0 0 1 18 18v16a18 18 0 0 1-18 18h-58l-13 13-13-13H69a18 18 0 0 1-18-18V54a18 18 0 0 1 18-18Z"
        fill={colors.main}
      />
      {stars.map((x) => (
        <Star key={x} x={x} y={62} size={24} color={colors.white} />
      ))}
    </Scene>
  );
}
