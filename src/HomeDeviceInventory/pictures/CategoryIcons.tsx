/*
 * Draws a device category as an outlined vector picture, found by image name in a table. Many
 * entries reuse drawings from `deviceDrawings`; the rest are built here from shape helpers as path
 * strings. An unknown name draws nothing, and `IconPlace` has the picture's size so that a layout
 * can hold the space either way.
 */
import { View } from 'react-native';
import { ring } from '@/ui/illustrations/pieces/shapes';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DrawingView } from './DrawingView';
import { deviceDrawings as devices } from './deviceDrawings';
import { box, type Drawing, dots, waves } from './drawing';

/**
 * A Map answers undefined for a name such as `constructor`, where a plain object would find an
 * inherited member. `satisfies` checks each entry as a Drawing: body first, details next, limbs
 * last if there are any.
 */
const drawings = new Map<string, Drawing>(
  Object.entries({
    bluetoothWifiSpeaker: devices.BLSP,
    desktop: devices.DESK,
    doorbell: [box(15, 4, 18, 40, 6), `${ring(24, 14, 4)}${dots(14, 24)}${ring(24, 33, 5)}`],
    doorLocks: [
      box(13, 4, 22, 40, 5),
      `${dots(11, 19, 24, 29)}${dots(17, 19, 24, 29)}${ring(24, 32, 6)}M24 30v4`,
    ],
    dvdPlayer: devices.BRPL,
    externalHardDrive: devices.STOR,
    fitnessBand: [`${box(19, 3, 10, 42, 4)}${box(16, 13, 16, 22, 5)}`, 'M19 24h2l2-4 2 8 2-4h2'],
    gaming: devices.VGAC,
    headphones: devices.HEAD,
    homeSecurityCamera: [ring(24, 19, 14), `${ring(24, 19, 7)}${ring(24, 19, 2)}`, 'M24 33v9M14 42h20'],
    homeTheater: devices.HTSY,
    hub: [box(7, 23, 34, 15, 7), dots(30.5, 18, 24, 30), waves(24, 17)],
    laptop: devices.LAPT,
    lightDimmers: devices.SMSW,
    remotes: [
      box(16, 3, 16, 42, 5),
      `${ring(24, 14, 4)}${dots(25, 21, 27)}${dots(31, 21, 27)}${dots(37, 21, 27)}`,
    ],
    router: devices.ROUT,
    smartSpeaker: devices.SMSP,
    smartWatch: devices.SMAR,
    smokeDetectors: [
      `${box(5, 9, 38, 8, 2)}M10 17h28l-4 9H14Z`,
      'M19 20v3M24 20v3M29 20v3',
      'M16 31q-3 3 0 5t0 5M24 31q-3 3 0 5t0 5M32 31q-3 3 0 5t0 5',
    ],
    streaming: devices.SMPL,
    tablet: devices.TABL,
    thermostat: devices.SMTH,
    tv: devices.SMTV,
  } satisfies Record<string, Drawing>),
);

/**
 * Shared by the picture and `IconPlace`, so that both change together. The grid of 48 is thus
 * enlarged 1.5 times.
 */
const size = 72;

/** The outlined picture of a category, by its image name. */
export function CategoryIcons({ iconname, fill = 'white' }: { iconname: string; fill?: string }) {
  const { iconPrimary } = useTheme().colors;
  const drawing = drawings.get(iconname);
  return (
    drawing && (
      <DrawingView drawing={drawing} size={size} fill={fill} outline={iconPrimary} accent={iconPrimary} />
    )
  );
}

/** Keeps the picture's place, also for a name that has none. */
export const IconPlace = styled(View, { width: size, height: size });
