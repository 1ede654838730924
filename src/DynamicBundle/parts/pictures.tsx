/*
 * Draws the header pictures for the welcome and for the bundles as vector scenes. Each one puts
 * its subjects as children into the same banner, which brings the ground, the circles and the
 * sparkles and fixes the coordinates at 390 by 240. Colours come from a hook, so the scenes follow
 * the theme without image files. Later elements paint over earlier ones, so their order matters.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Laptop, Phone } from '@/ui/illustrations/pieces/devices';
import { Person } from '@/ui/illustrations/pieces/Person';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Sparkle } from '@/ui/illustrations/pieces/Scene';
import { ArrowUp, Cloud, Headset, Heart, Shield, TickBadge, Wifi } from '@/ui/illustrations/pieces/signs';
import type { BundlePicture } from '../selection/bundleTypes';

/**
 * The props of any header picture, taken from the shared type so that the scenes stay
 * interchangeable.
 */
type Room = ComponentProps<BundlePicture>;

/** A dark ground in the tenant's colour. The subjects keep to its upper right, and leave the rest to a title. */
function Banner({ children, ...room }: PropsWithChildren<Room>) {
  // The scene is scaled to fill its room, and what juts out is cut off evenly. In a room of 390 by
  // 250 the scale is 250 / 240, about 1.04, which makes it some 406 wide and trims about 8 from
  // each side. Subjects should therefore keep clear of the edges.
  const colors = usePictureColors();
  return (
    <Svg {...room} viewBox="0 0 390 240" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <Rect width={390} height={240} fill={colors.deep} />
      <Circle cx={280} cy={100} r={140} fill={colors.main} opacity={0.45} />
      <Circle cx={280} cy={100} r={96} fill={colors.main} />
      <Sparkle x={150} y={52} size={18} color={colors.soft} />
      <Sparkle x={366} y={190} size={14} color={colors.soft} />
      {children}
    </Svg>
  );
}

/**
 * The heart is placed within the phone: its x of 30 is half the phone's width of 60. The arrow
 * follows the cloud so that it lies on top of it.
 */
export function BackupPicture(room: Room) {
  const colors = usePictureColors();
  return (
    <Banner {...room}>
      <Phone x={216} y={44} width={60} tilt={-8}>
        <Heart x={30} y={60} size={28} />
      </Phone>
      <Cloud x={314} y={72} size={64} color={colors.white} />
      <ArrowUp x={312} y={76} size={26} />
    </Banner>
  );
}

/**
 * The panel runs from 218 to 342, so its middle is 280, where both the person and the banner's
 * circles are centred.
 */
export function LiveSupportPicture(room: Room) {
  const colors = usePictureColors();
  return (
    <Banner {...room}>
      <Rect x={218} y={40} width={124} height={120} rx={22} fill={colors.light} />
      <Person x={280} y={160} hair="bun" shirt={colors.deep} hasHeadset />
    </Banner>
  );
}

/**
 * The phone's left edge of 246 plus half its width, 34, gives the circles' centre at 280. Changing
 * the width means moving x and the shield too.
 */
export const AntivirusPicture = (room: Room) => (
  <Banner {...room}>
    <Phone x={246} y={30} width={68}>
      <Shield x={34} y={68} size={48} />
    </Phone>
  </Banner>
);

export function VpnPicture(room: Room) {
  const colors = usePictureColors();
  return (
    <Banner {...room}>
      <Laptop x={200} y={64} />
      <Wifi x={280} y={42} size={36} color={colors.white} />
      <Shield x={280} y={112} size={46} />
    </Banner>
  );
}

/**
 * The two phones tilt by 8 degrees in opposite directions, the cracked one left and the mended one
 * right. Their middles, 243 and 317, lie equally far from 280.
 */
export function ScreenRepairPicture(room: Room) {
  const colors = usePictureColors();
  return (
    <Banner {...room}>
      <Phone x={214} y={42} width={58} tilt={-8}>
        <Path
          d="m52 18-18 26 10 12-20 22 4 26M34 44 10 38M44 56l9 16"
          fill="none"
          stroke={colors.ink}
          strokeWidth={1.6}
        />
      </Phone>
      <Phone x={288} y={42} width={58} tilt={8}>
        <TickBadge x={29} y={58} size={32} />
      </Phone>
    </Banner>
  );
}

/**
 * The phone is centred on 280 and the four signs stand around it, two on either side.
 */
export function WelcomePicture(room: Room) {
  const { white } = usePictureColors();
  return (
    <Banner {...room}>
      <Phone x={250} y={38} width={60}>
        <TickBadge x={30} y={60} size={32} />
      </Phone>
      <Cloud x={218} y={74} size={32} color={white} />
      <Headset x={340} y={78} size={36} color={white} />
      <Wifi x={220} y={128} size={32} color={white} />
      <Heart x={338} y={130} size={30} color={white} />
    </Banner>
  );
}
