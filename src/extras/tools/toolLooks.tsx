/*
 * Decides how a tool looks: its name, its description and its icon. One table holds all three, and
 * the exported functions read it by the tool's value. The texts are looked up once, when the
 * module loads, while the icons take their colours from the theme at each render.
 */
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import HardDrive from 'lucide-react-native/icons/hard-drive';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Tool } from './featureTools';

const title = localize('TITLE');
const label = localize('LABEL');
/**
 * Shared by the two Lucide icons; size 40 matches the box of the drawn one below.
 */
const line = { size: 40, strokeWidth: 1.5, 'aria-hidden': true };

const StorageIcon = () => <HardDrive {...line} color={useTheme().colors.storageIconColor} />;
const ProtectionReportIcon = () => <ClipboardCheck {...line} color={useTheme().colors.defaultIconColor} />;

/**
 * A ring of radius 13 and a dot of radius 5 share the centre (20, 20). The four strokes begin 2
 * units from the edges and are 5 long, so each touches the ring: the upper one runs from 2 to 7,
 * and 20 - 13 = 7.
 */
function FindMyDeviceIcon() {
  const { findMyDeviceOuterColor, findMyDeviceRingColor } = useTheme().colors;
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" aria-hidden>
      <G stroke={findMyDeviceRingColor} strokeWidth={2.5} strokeLinecap="round">
        <Circle cx={20} cy={20} r={13} fill={findMyDeviceOuterColor} />
        <Path d="M20 2v5m0 26v5M2 20h5m26 0h5" />
      </G>
      <Circle cx={20} cy={20} r={5} fill={findMyDeviceRingColor} />
    </Svg>
  );
}

/**
 * The lookups below have no fallback, so a new tool needs an entry here.
 */
const looks = {
  [Tool.STORAGE_MANAGER]: {
    name: title('Storage Manager'),
    description: label('View your device storage'),
    Icon: StorageIcon,
  },
  [Tool.FIND_MY_DEVICE]: {
    name: title('Find My Device'),
    description: label('Locate your lost device or lock it until you find it'),
    Icon: FindMyDeviceIcon,
  },
  [Tool.PROTECTION_REPORT]: {
    name: title('Protection Report'),
    description: label('See how {{appName}} is helping you!', { appName: longName }),
    Icon: ProtectionReportIcon,
  },
};

export const toolName = (tool: Tool) => looks[tool].name;
export const toolDescription = (tool: Tool) => looks[tool].description;

export function ToolIcon({ tool }: { tool: Tool }) {
  const { Icon } = looks[tool];
  return <Icon />;
}
