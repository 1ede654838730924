/*
 * Draws a phone with an article, a video card that overlaps it and a light bulb beside it. The
 * system goes to the phone, the remaining props to the scene, which shows its default frame as no
 * size is given.
 */
import { Path, Rect } from 'react-native-svg';
import { Phone } from '../pieces/devices';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, Scene } from '../pieces/Scene';
import { LightBulb, PlayButton } from '../pieces/signs';
import type { WelcomePictureProps } from './welcomePicture';

/** A phone that shows an article and a video, and the idea that they give. */
export function Articles({ system, ...room }: WelcomePictureProps) {
  const colors = usePictureColors();
  // What stands in the phone counts from its corner, with 11 free on both sides: 80 - 2 * 11 = 58.
  // The video card counts in scene units and comes later, so it covers the phone's lower right.
  // Its shadow is the same box, 4 lower; its progress bar is 36 of 86 full.
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={98} y={28} width={80} system={system}>
        <Rect x={11} y={24} width={58} height={36} rx={6} fill={colors.light} />
        <Path
          d="M11 50c12-10 22-10 32-2 8-7 16-8 26-2v8a6 6 0 0 1-6 6H17a6 6 0 0 1-6-6Z"
          fill={colors.soft}
        />
        <Rect x={11} y={68} width={50} height={6} rx={3} fill={colors.ink} />
        <Rect x={11} y={80} width={58} height={4} rx={2} fill={colors.soft} />
        <Rect x={11} y={88} width={52} height={4} rx={2} fill={colors.soft} />
        <Rect x={11} y={136} width={58} height={4} rx={2} fill={colors.light} />
        <Rect x={11} y={144} width={40} height={4} rx={2} fill={colors.light} />
      </Phone>
      <Rect x={128} y={124} width={110} height={66} rx={12} fill={colors.ink} opacity={0.12} />
      <Rect x={128} y={120} width={110} height={66} rx={12} fill={colors.deep} />
      <PlayButton x={183} y={147} size={30} />
      <Rect x={140} y={172} width={86} height={4} rx={2} fill={colors.soft} />
      <Rect x={140} y={172} width={36} height={4} rx={2} fill={colors.white} />
      <LightBulb x={66} y={86} size={46} />
    </Scene>
  );
}
