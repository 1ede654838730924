/*
 * Draws the illustrations of the enrolment from shared pieces, in colours that come from hooks.
 * SVG paints in document order, so the order of the elements decides what covers what: moving one
 * can hide a part that should be seen.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Phone, Tablet, Watch } from '@/ui/illustrations/pieces/devices';
import { Person } from '@/ui/illustrations/pieces/Person';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Shield, TickBadge } from '@/ui/illustrations/pieces/signs';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Badge, Stage } from '../../parts/outcomePictures';

/**
 * With `hasMoreDevices` a tablet is added behind the person and a watch in front. The arm ends at
 * (198, 148), under the circle that stands for the hand; the circle comes after the phone, so the
 * hand seems to hold it.
 */
export function UserWithPhonePicture({ hasMoreDevices = false }) {
  const colors = usePictureColors();
  return (
    <Stage>
      {hasMoreDevices && (
        <Tablet x={40} y={84}>
          <Shield x={30} y={48} size={32} />
        </Tablet>
      )}
      <Person x={132} y={186} scale={1.35} hair="long" shirt={colors.main} />
      <Path d="m176 172 22-24" stroke={colors.skin} strokeWidth={16} strokeLinecap="round" />
      <Phone x={184} y={74} width={40} tilt={8}>
        <Shield x={20} y={40} size={24} />
      </Phone>
      <Circle cx={198} cy={152} r={11} fill={colors.skin} />
      {hasMoreDevices && <Watch x={218} y={140} />}
      <Sparkle x={74} y={56} size={18} color={colors.soft} />
      <Sparkle x={216} y={48} size={14} color={colors.main} />
    </Stage>
  );
}

export function DamagedWatchPicture() {
  const colors = usePictureColors();
  // The `useTheme` call further down in the JSX is a hook as well, so no early return may come
  // before it. The screen sits 7 units inside the case on each side, and the crown shows only by
  // the 6 units that reach past the case's edge at 188.
  return (
    <Stage>
      <Path d="m112 66 8-40h44l8 40v78l-8 40h-44l-8-40Z" fill={colors.main} />
      <Rect x={184} y={82} width={10} height={22} rx={4} fill={colors.deep} />
      <Rect x={96} y={54} width={92} height={102} rx={26} fill={colors.ink} />
      <Rect x={103} y={61} width={78} height={88} rx={20} fill={colors.light} />
      <Path
        d="m172 66-20 20-4 18-22 8-12 26m34-34 12 16m-8-34-18-8m-8 34-12-12"
        stroke={colors.ink}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <G transform="translate(52 50) scale(0.75)">
        <Badge color={useTheme().colors.error} mark="m-11-11 22 22m0-22-22 22" />
      </G>
    </Stage>
  );
}

export function MessagePicture() {
  const colors = usePictureColors();
  // The bubble runs from 116 to 224 and the phone from 92 to 168, so the bubble reaches 56 units
  // past it. Its tail points to the lower left, at (124, 132).
  return (
    <Stage>
      <Phone x={92} y={28} width={76} />
      <Path
        d="M128 62h84a12 12 0 0 1 12 12v32a12 12 0 0 1-12 12h-70l-18 14v-15a12 12 0 0 1-8-11V74a12 12 0 0 1 12-12Z"
        fill={colors.main}
      />
      <Rect x={132} y={78} width={74} height={7} rx={3.5} fill={colors.white} />
      <Rect x={132} y={94} width={48} height={7} rx={3.5} fill={colors.light} />
      <TickBadge x={220} y={62} size={28} color={colors.deep} />
      <Sparkle x={62} y={92} size={18} color={colors.soft} />
    </Stage>
  );
}
