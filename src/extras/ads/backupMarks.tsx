/*
 * Composes the backup picture from SVG pieces in the tenant's colours. `backupMark` chooses by
 * `whitelabel` among three drawings that share the cloud and differ in the figure below it. The
 * results are bare groups, so the caller has to place them inside an Svg element.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { whitelabel } from '@/config/nativeTenantValues';

// Each mark is 22 wide and 36 high: a cloud with an arrow, over a figure of the tenant's.

const darkGrey = '#4D4D4D';

const cloud = (color: string) => (
  <G>
    <Path d="M5.5 15a4.5 4.5 0 0 1-.6-9 6.2 6.2 0 0 1 12 .9 4.1 4.1 0 0 1-.4 8.1Z" fill={color} />
    <Path
      d="M11 13V7m-2.5 2.5L11 7l2.5 2.5"
      fill="none"
      stroke="white"
      strokeWidth={1.4}
      strokeLinecap="round"
    />
  </G>
);

/**
 * The body spans y 20 to 34, clear of the cloud, which ends near 15. The lens comes last because
 * later SVG siblings paint over earlier ones.
 */
const camera = (color: string) => (
  <G>
    <Path
      d="M4 22h3l1.5-2h5l1.5 2h3a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2Z"
      fill={color}
    />
    <Circle cx={11} cy={28} r={4} fill="white" />
  </G>
);

const getQJVZBackupIcon = () => (
  <G>
    {cloud('#0731A1')}
    {camera(darkGrey)}
  </G>
);

/**
 * The open ring must follow the camera, or the white lens would cover it.
 */
const getCelvaniBackupIcon = () => (
  <G>
    {cloud('#4a4d4e')}
    {camera('#e60000')}
    <Path
      d="M12.5 26.5a2.1 2.1 0 1 0 0 3"
      fill="none"
      stroke="#e60000"
      strokeWidth={1.2}
      strokeLinecap="round"
    />
  </G>
);

const getQB3BackupIcon = (color: string) => (
  <G>
    {cloud(color)}
    <Rect x={3} y={20} width={16} height={14} rx={6} fill={darkGrey} />
    <Circle cx={8} cy={25.5} r={1.6} fill="white" />
    <Circle cx={14} cy={25.5} r={1.6} fill="white" />
    <Path d="M8 29.5q3 2.5 6 0" fill="none" stroke={color} strokeWidth={1.4} strokeLinecap="round" />
  </G>
);

/**
 * `color` matters only in the last case; the other two drawings have fixed colours.
 */
export function backupMark(color: string) {
  if (whitelabel === 'qjvzProtect') return getQJVZBackupIcon();
  return whitelabel === 'celvani' || whitelabel === 'soltavi'
    ? getCelvaniBackupIcon()
    : getQB3BackupIcon(color);
}
