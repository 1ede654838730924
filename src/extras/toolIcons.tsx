/*
 * Turns Lucide glyphs into tool icons that share one size, line width and background. toolIcon
 * returns a component, so the theme's colour is read when the icon renders.
 */
import type { LucideIcon } from 'lucide-react-native';
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import Gauge from 'lucide-react-native/icons/gauge';
import GlobeLock from 'lucide-react-native/icons/globe-lock';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Wifi from 'lucide-react-native/icons/wifi';
import { BrandIconGround } from '@/ui/icons/BrandIconGround';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** At this size the lines are as thick as those of the drawn "Secure Backup". */
const size = 44;
/**
 * Lucide draws on a grid of 24 units, so a line appears strokeWidth * size / 24 thick: 72 / 44 is
 * about 1.64 units, which gives 3 at size 44.
 */
const strokeWidth = (3 * 24) / size;

const toolIcon = (Icon: LucideIcon) => () => (
  <BrandIconGround>
    <Icon size={size} strokeWidth={strokeWidth} color={useTheme().colors.primaryMain} aria-hidden />
  </BrandIconGround>
);

export const CloudBackupIcon = toolIcon(CloudUpload);
export const SpeedCheckIcon = toolIcon(Gauge);
export const AntiVirusIcon = toolIcon(ShieldCheck);
export const WiFiIcon = toolIcon(Wifi);
export const SafeBrowsingIcon = toolIcon(GlobeLock);
