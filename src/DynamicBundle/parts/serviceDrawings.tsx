/*
 * Draws the square icons of the services. A tile supplies the rounded ground, the scaling and an
 * optional badge; each drawing adds its sign as children in a grid of 64 by 64. Variants of a
 * service reuse its base drawing and differ only in the badge. The exported drawings are hidden
 * from screen readers, so the name has to stand in text beside them.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect, Text } from 'react-native-svg';
import { keepsSize } from '@/ui/icons/icon';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { ArrowUp, Cloud, Headset, Shield, Wifi } from '@/ui/illustrations/pieces/signs';
import { isDarkThemeEnable } from '@/ui/theme/isDarkThemeEnable';

/**
 * One number for both sides, as the tiles are square. At a size of 100, each grid unit becomes
 * about 1.56 points.
 */
export interface DrawingProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The type has no badge, so whoever renders a drawing through it can't set one: the badge is
 * settled by the choice of drawing.
 */
export type ServiceDrawing = ComponentType<DrawingProps>;

/** `badge` tells the variants of a service apart: so many devices, or gigabytes. */
type TileProps = DrawingProps & { badge?: string };

function Tile({ size, style, badge, children }: PropsWithChildren<TileProps>) {
  const { pale, light, ink, white } = usePictureColors();
  // The signs need a light ground in the dark scheme too, but the palest one glares there.
  const ground = isDarkThemeEnable() ? light : pale;
  // The badge comes after the children to lie over the sign, and its outline in the ground's
  // colour cuts it free. Centred at 48 with a radius of 12 and half the stroke, it ends at 61,
  // inside the 64. The text's y is a baseline, hence 52.5 and not 48 to centre the digits.
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" style={[keepsSize, style]} aria-hidden>
      <Rect width={64} height={64} rx={12} fill={ground} />
      {children}
      {badge && (
        <>
          <Circle cx={48} cy={48} r={12} fill={ink} stroke={ground} strokeWidth={2} />
          <Text
            x={48}
            y={52.5}
            fill={white}
            fontSize={13}
            fontWeight="700"
            fontFamily="Arial"
            textAnchor="middle"
          >
            {badge}
          </Text>
        </>
      )}
    </Svg>
  );
}

/**
 * Serves as the icon without a badge as well as the base of the two below.
 */
export const AntiVirus = (tile: TileProps) => (
  <Tile {...tile}>
    <Shield x={32} y={32} size={40} />
  </Tile>
);
/**
 * The badge stands after the spread, so it wins over one that might come in with the props.
 */
export const AntiVirus2: ServiceDrawing = (tile) => <AntiVirus {...tile} badge="2" />;
export const AntiVirus5: ServiceDrawing = (tile) => <AntiVirus {...tile} badge="5" />;

/**
 * The arrow is drawn after the cloud and in white, to show up against it.
 */
export const CloudBackup = (tile: TileProps) => (
  <Tile {...tile}>
    <Cloud x={33} y={30} size={34} />
    <ArrowUp x={31} y={32} size={18} color={usePictureColors().white} />
  </Tile>
);
export const CloudBackup5: ServiceDrawing = (tile) => <CloudBackup {...tile} badge="5" />;
export const CloudBackup50: ServiceDrawing = (tile) => <CloudBackup {...tile} badge="50" />;

/**
 * Not exported, since it is used only through its two variants with a badge.
 */
const VPN = (tile: TileProps) => (
  <Tile {...tile}>
    <Wifi x={32} y={28} size={42} />
  </Tile>
);
export const VPN2: ServiceDrawing = (tile) => <VPN {...tile} badge="2" />;
export const VPN5: ServiceDrawing = (tile) => <VPN {...tile} badge="5" />;

export const YVK: ServiceDrawing = (tile) => (
  <Tile {...tile}>
    <Headset x={32} y={30} size={42} />
  </Tile>
);

/**
 * Three dots, 14 apart and centred on 32. With a radius of 4.5, a gap of 5 remains between them.
 * The x values differ, so they can serve as keys.
 */
export const More: ServiceDrawing = (tile) => {
  const { main } = usePictureColors();
  return (
    <Tile {...tile}>
      {[18, 32, 46].map((x) => (
        <Circle key={x} cx={x} cy={32} r={4.5} fill={main} />
      ))}
    </Tile>
  );
};

/**
 * The terminal reaches from 10 to 18 and the case begins at 15, so they overlap and read as one
 * shape. The bolt comes last, in white, to stay visible on it.
 */
export const Battery: ServiceDrawing = (tile) => {
  const { main, white } = usePictureColors();
  return (
    <Tile {...tile}>
      <Rect x={27} y={10} width={10} height={8} rx={2} fill={main} />
      <Rect x={20} y={15} width={24} height={39} rx={5} fill={main} />
      <Path d="m34 22-8 14h5l-1 11 8-14h-5Z" fill={white} />
    </Tile>
  );
};

/**
 * The phone outline that both screen services share. It is centred in the tile, from 19 to 45
 * across and from 10 to 54 down, and the children are drawn on its white screen in the tile's
 * coordinates, not the phone's.
 */
function Handset({ children, ...tile }: PropsWithChildren<TileProps>) {
  const { main, white } = usePictureColors();
  return (
    <Tile {...tile}>
      <Rect x={19} y={10} width={26} height={44} rx={5} fill={white} stroke={main} strokeWidth={3} />
      {children}
    </Tile>
  );
}

/**
 * The cracks are one path of three strokes. Without fill none, SVG would fill the area between
 * them in black.
 */
export const ScreenDamage: ServiceDrawing = (tile) => (
  <Handset {...tile}>
    <Path
      d="m40 11-9 13 6 7-11 11 2 11M31 24l-11-3M37 31l7 7"
      fill="none"
      stroke={usePictureColors().main}
      strokeWidth={2}
    />
  </Handset>
);

/**
 * The shield shares the outline's centre at 32, and its size of 20 fits the width of 26.
 */
export const ScreenProtector: ServiceDrawing = (tile) => (
  <Handset {...tile}>
    <Shield x={32} y={32} size={20} />
  </Handset>
);
