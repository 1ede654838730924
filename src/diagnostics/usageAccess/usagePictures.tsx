import { Circle, G, Path, Rect } from 'react-native-svg';
import { whitelabel } from '@/config/nativeTenantValues';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Bell, Shield, TickBadge } from '@/ui/illustrations/pieces/signs';
import { AlertGraphic } from '../alertKit/AlertGraphic';

/** A phone that lists how much each app uses. */
function UsageList() {
  const colors = usePictureColors();
  return (
    <Phone x={96} y={24} width={84}>
      {[36, 16, 27, 10].map((used, row) => (
        <G key={used} transform={`translate(13 ${32 + row * 31})`}>
          <Rect width={17} height={17} rx={5} fill={row === 0 ? colors.main : colors.soft} />
          <Path d="M26 8.5h30" stroke={colors.pale} strokeWidth={7} strokeLinecap="round" />
          <Path d={`M26 8.5h${used * 0.8}`} stroke={colors.main} strokeWidth={7} strokeLinecap="round" />
        </G>
      ))}
    </Phone>
  );
}

export function UsageAccessPicture() {
  const colors = usePictureColors();
  return (
    <AlertGraphic>
      <UsageList />
      <Rect
        x={164}
        y={128}
        width={68}
        height={38}
        rx={19}
        fill={colors.main}
        stroke={colors.white}
        strokeWidth={4}
      />
      <Circle cx={213} cy={147} r={12} fill={colors.white} />
      {whitelabel === 'qb3' ? <Shield x={76} y={84} size={58} /> : <Bell x={68} y={84} size={40} />}
      <Sparkle x={212} y={64} size={20} color={colors.soft} />
    </AlertGraphic>
  );
}

export function SetupCompletePicture() {
  const colors = usePictureColors();
  return (
    <AlertGraphic height={190}>
      <UsageList />
      <Circle cx={188} cy={148} r={35} fill={colors.white} />
      <TickBadge x={188} y={148} size={62} />
      <Sparkle x={66} y={78} size={26} color={colors.main} />
      <Sparkle x={60} y={132} size={14} color={colors.soft} />
      <Sparkle x={214} y={66} size={20} color={colors.soft} />
    </AlertGraphic>
  );
}
