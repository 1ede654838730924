import type { PropsWithChildren } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { line, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { useColorsOnWhite } from '@/ui/theme/useColorsOnWhite';

const useWarningColor = () => useColorsOnWhite().warningIconColor;

/** 138 by 70. What stands inside is placed from its upper left corner. */
function Battery({ x, y, level, children }: PropsWithChildren<{ x: number; y: number; level: number }>) {
  const colors = usePictureColors();
  const warning = useWarningColor();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={124} y={22} width={14} height={26} rx={5} fill={colors.ink} />
      <Rect width={130} height={70} rx={14} fill={colors.ink} />
      <Rect x={6} y={6} width={118} height={58} rx={9} fill={colors.white} />
      <Rect x={11} y={11} width={108 * level} height={48} rx={5} fill={level < 0.3 ? warning : colors.main} />
      {children}
    </G>
  );
}

/** A round sign; what stands on it is drawn around its middle. */
function Badge({ x, y, children }: PropsWithChildren<{ x: number; y: number }>) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={26} fill={useWarningColor()} stroke={colors.white} strokeWidth={4} />
      <G stroke={colors.ink} strokeWidth={4.5} {...line}>
        {children}
      </G>
    </G>
  );
}

const Falling = () => <Path d="m-13-8 9 9 6-6L13 7M13-3V7H3" />;
const bolt = 'M70 15 53 39h11l-4 17 18-25H66Z';

export function BatteryWarningPicture() {
  const colors = usePictureColors();
  return (
    <>
      <Battery x={68} y={66} level={0.45} />
      <Path d="m192 104 36 62h-72Z" stroke={colors.white} strokeWidth={20} {...line} />
      <Path
        d="m192 104 36 62h-72Z"
        {...line}
        fill={useWarningColor()}
        stroke={useWarningColor()}
        strokeWidth={12}
      />
      <Path d="M192 124v20M192 157v.1" stroke={colors.ink} strokeWidth={7} {...line} />
    </>
  );
}

export function LevelDropPicture() {
  const colors = usePictureColors();
  return (
    <>
      <Battery x={72} y={70} level={0.72}>
        <Rect
          x={94}
          y={12}
          width={24}
          height={46}
          rx={5}
          stroke={colors.soft}
          strokeWidth={2.5}
          strokeDasharray="5 5"
          {...line}
        />
      </Battery>
      <Badge x={196} y={150}>
        <Path d="M0-12v23M-10 2l10 10L10 2" />
      </Badge>
    </>
  );
}

export function LowVoltagePicture() {
  const colors = usePictureColors();
  return (
    <>
      <Rect
        x={56}
        y={58}
        width={76}
        height={100}
        rx={16}
        fill={colors.white}
        stroke={colors.soft}
        strokeWidth={4}
      />
      <Path d="M94 126v26c0 34 60 34 60 6" stroke={colors.ink} strokeWidth={6} {...line} />
      <Circle cx={94} cy={106} r={24} fill={colors.main} />
      <Path d="m98 91-13 18h9l-3 13 13-19h-9Z" fill={colors.white} />
      <G transform="translate(130 160) rotate(-90) scale(.72)">
        <Battery x={0} y={0} level={0.2} />
      </G>
      <Badge x={204} y={128}>
        <Path d="M-13 7a14 14 0 1 1 26 0M0 3l-8-3" />
      </Badge>
    </>
  );
}

function DrainingPhone({ screen, children }: PropsWithChildren<{ screen: string }>) {
  return (
    <>
      <Phone x={78} y={30} width={76} tilt={-6} screen={screen}>
        {children}
      </Phone>
      <G transform="translate(140 72) scale(.66)">
        <Battery x={0} y={0} level={0.2} />
      </G>
      <Badge x={196} y={148}>
        <Falling />
      </Badge>
    </>
  );
}

export function AsleepDischargePicture() {
  const colors = usePictureColors();
  return (
    <DrainingPhone screen={colors.deep}>
      <Path d="M36 58a20 20 0 1 0 20 28 18 18 0 0 1-20-28Z" fill={colors.white} />
      <Sparkle x={20} y={40} size={12} color={colors.light} />
      <Sparkle x={50} y={120} size={10} color={colors.light} />
    </DrainingPhone>
  );
}

export function AwakeDischargePicture() {
  const colors = usePictureColors();
  return (
    <DrainingPhone screen={colors.white}>
      <Circle cx={36} cy={66} r={12} fill={colors.main} />
      <Circle
        cx={36}
        cy={66}
        r={21}
        stroke={colors.soft}
        strokeWidth={7}
        strokeDasharray="3.5 13"
        fill="none"
      />
      <Path d="M16 108h44M16 122h28" stroke={colors.light} strokeWidth={7} {...line} />
    </DrainingPhone>
  );
}

export function PoorChargePicture() {
  const colors = usePictureColors();
  return (
    <>
      <Path d="M78 105H66c-26 0-22 52 6 56 20 3 30 10 34 24" stroke={colors.deep} strokeWidth={6} {...line} />
      <Battery x={78} y={70} level={0.2}>
        <Path d={bolt} fill={colors.main} />
      </Battery>
      <Badge x={200} y={150}>
        <Circle r={14} />
        <Path d="M0-7v7l5 4" />
      </Badge>
    </>
  );
}
