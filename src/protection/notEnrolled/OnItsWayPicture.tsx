/*
 * Draws a scene from two independent choices, so there are four pictures. The subject picks the
 * middle, documents or a tilted phone, and the tenant picks the badge at the lower right, an
 * envelope for `z418` and a clock for the others. SVG paints in the order of the elements, so the
 * badge has to follow the middle in order to lie over it. The envelope turns about 200/152, close
 * to its own centre of 200/153, and so it tilts without moving away.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Whitelabel } from '@/platform/whitelabel';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, line, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Shield } from '@/ui/illustrations/pieces/signs';
import { Documents } from '../DocumentsPicture';

export type AwaitedSubject = 'documents' | 'claim';

/** What the customer waits for: beside a clock, or for one tenant already in the post. */
export function OnItsWayPicture({ subject }: { subject: AwaitedSubject }) {
  const colors = usePictureColors();
  return (
    <Scene width={196} height={154}>
      <Backdrop />
      {subject === 'documents' ? (
        <Documents />
      ) : (
        <Phone x={90} y={30} width={76} tilt={-6} screen={colors.white}>
          <Shield x={38} y={54} size={38} />
          <Path d="M18 94h40M18 108h26" stroke={colors.light} strokeWidth={6} {...line} />
        </Phone>
      )}
      {Whitelabel.whitelabel === 'z418' ? (
        <G transform="rotate(-8 200 152)">
          <Rect x={162} y={126} width={76} height={54} rx={7} fill={colors.main} />
          <Path d="m170 135 30 22 30-22" stroke={colors.white} strokeWidth={4} {...line} />
        </G>
      ) : (
        <>
          <Circle cx={194} cy={150} r={34} fill={colors.main} stroke={colors.pale} strokeWidth={6} />
          <Path d="M194 133v18l12 8" stroke={colors.white} strokeWidth={6} {...line} />
        </>
      )}
      <Sparkle x={216} y={70} size={22} color={colors.soft} />
      <Sparkle x={54} y={120} size={14} color={colors.soft} />
    </Scene>
  );
}
