/*
 * Draws the three pictures of the onboarding from shared pieces, in the colours that
 * usePictureColors gives. Each picture is a Scene that fills the box around it, and Introduction
 * sets that box's size. What comes later in a scene is painted over what comes before, so the
 * order of the pieces is part of the drawing.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { ArrowUp, Cloud, Heart, Shield, TickBadge } from '@/ui/illustrations/pieces/signs';

const room = { width: '100%', height: '100%' } as const;

/**
 * The card is drawn around its own origin, from -26 to 26 across and -22 to 22 down, so that the
 * tilt turns it about its middle. The rotation applies before the translation; the other way
 * round, the tilt would also move the card. The first rectangle lies 3 units lower and forms the
 * shadow.
 */
function Photo({ x, y, tilt }: { x: number; y: number; tilt: number }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y}) rotate(${tilt})`}>
      <Rect x={-26} y={-19} width={52} height={44} rx={6} fill={colors.ink} opacity={0.14} />
      <Rect x={-26} y={-22} width={52} height={44} rx={6} fill={colors.white} />
      <Rect x={-22} y={-18} width={44} height={36} rx={3} fill={colors.light} />
      <Circle cx={11} cy={-8} r={4.5} fill={colors.white} />
      <Path d="M-22 15-8-4 3 10l7-7 12 12a3 3 0 0 1-3 3h-38a3 3 0 0 1-3-3Z" fill={colors.main} />
    </G>
  );
}

/** Photos on their way from a phone into the cloud. */
export function MemoriesPicture() {
  // The heart's place is counted within the phone: 33 is half of its width of 66, and the heart
  // tilts along with it.
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={52} y={58} width={66} tilt={-8} screen={colors.soft}>
        <Heart x={33} y={68} size={32} color={colors.white} />
      </Phone>
      <Cloud x={180} y={66} size={86} />
      <ArrowUp x={177} y={68} size={38} color={colors.white} />
      <Photo x={146} y={160} tilt={-8} />
      <Photo x={200} y={142} tilt={10} />
      <Sparkle x={104} y={36} size={16} color={colors.soft} />
    </Scene>
  );
}

/** The cloud, and the shield that guards it. */
export function SafeCloudPicture() {
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Cloud x={142} y={96} size={140} color={colors.soft} />
      <Shield x={140} y={134} size={92} />
      <Sparkle x={222} y={50} size={20} color={colors.main} />
      <Sparkle x={62} y={166} size={14} color={colors.soft} />
    </Scene>
  );
}

/** Photos coming down from the cloud onto a new phone. */
export function RestorePicture() {
  // The arrow is turned by 180 degrees about the very point where it is placed, 95 and 70, so it
  // points down without leaving the cloud.
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Cloud x={98} y={68} size={86} />
      <G transform="rotate(180 95 70)">
        <ArrowUp x={95} y={70} size={38} color={colors.white} />
      </G>
      <Phone x={166} y={56} width={66} tilt={8} screen={colors.light}>
        <TickBadge x={33} y={68} size={36} />
      </Phone>
      <Photo x={80} y={144} tilt={-10} />
      <Photo x={132} y={162} tilt={8} />
    </Scene>
  );
}
