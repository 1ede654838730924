/*
 * Wraps line icons for the tools as components without props, all of one size, in the theme's main
 * colour and on the ground that keeps this colour visible in the dark scheme.
 */
import type { LucideIcon } from 'lucide-react-native';
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import SpeedCheckIconSvg from 'lucide-react-native/icons/gauge';
import SafeBrowsingImage from 'lucide-react-native/icons/globe-lock';
import AntiVirusSVGIcon from 'lucide-react-native/icons/shield-check';
import WifiIcon from 'lucide-react-native/icons/wifi';
import { useTheme } from '../theme/ThemeProvider';
import { BrandIconGround } from './BrandIconGround';

/** At this size the lines are as thick as those of the drawn "Secure Backup". */
const size = 44;
/**
 * Lucide draws in a box of 24, so the stroke is scaled by 44/24: 1.64 in the box becomes 3 on
 * screen.
 */
const strokeWidth = (3 * 24) / size;

const toolIcon = (Icon: LucideIcon) => () => (
  <BrandIconGround>
    <Icon size={size} strokeWidth={strokeWidth} color={useTheme().colors.primaryMain} aria-hidden />
  </BrandIconGround>
);

export const CloudBackupIcon = toolIcon(CloudUpload);
export const SpeedCheckIcon = toolIcon(SpeedCheckIconSvg);
export const AntiVirusIcon = toolIcon(AntiVirusSVGIcon);
export const WiFiIcon = toolIcon(WifiIcon);
export const SafeBrowsingIcon = toolIcon(SafeBrowsingImage);
