/*
 * Maps the names the report uses to line icons, so that a caller picks a glyph by key instead of
 * importing it. Lucide components pass through lineIcon once, when the module loads, and whoever
 * reads the map shares the results. A key ending in Off holds the counterpart of the key without
 * that ending, as with Networks and NetworksOff.
 */
import Bug from 'lucide-react-native/icons/bug';
import BugOff from 'lucide-react-native/icons/bug-off';
import CloudCheck from 'lucide-react-native/icons/cloud-check';
import CloudOff from 'lucide-react-native/icons/cloud-off';
import FileExclamationPoint from 'lucide-react-native/icons/file-exclamation-point';
import FileX from 'lucide-react-native/icons/file-x';
import Gauge from 'lucide-react-native/icons/gauge';
import GlobeLock from 'lucide-react-native/icons/globe-lock';
import GlobeX from 'lucide-react-native/icons/globe-x';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import RefreshCwOff from 'lucide-react-native/icons/refresh-cw-off';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShieldOff from 'lucide-react-native/icons/shield-off';
import Signal from 'lucide-react-native/icons/signal';
import Wifi from 'lucide-react-native/icons/wifi';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { lineIcon } from '@/ui/icons/icon';

/**
 * UnsafeNetworks, Speed and Mobile have no Off counterpart, so a key can't be built blindly by
 * appending Off to another one.
 */
export const icons = {
  Antivirus: lineIcon(ShieldCheck),
  AntivirusOff: lineIcon(ShieldOff),
  Apps: lineIcon(Bug),
  AppsOff: lineIcon(BugOff),
  Files: lineIcon(FileExclamationPoint),
  FilesOff: lineIcon(FileX),
  Sites: lineIcon(GlobeLock),
  SitesOff: lineIcon(GlobeX),
  Networks: lineIcon(Wifi),
  NetworksOff: lineIcon(WifiOff),
  UnsafeNetworks: lineIcon(ShieldAlert),
  Speed: lineIcon(Gauge),
  Mobile: lineIcon(Signal),
  Backups: lineIcon(CloudCheck),
  BackupsOff: lineIcon(CloudOff),
  AutoBackup: lineIcon(RefreshCw),
  AutoBackupOff: lineIcon(RefreshCwOff),
};
