/*
 * Holds the title, text, icon and colour for each state of a scan in one table, looked up by the
 * state. The texts are localized once, when the module is first loaded, and not at each rendering.
 * FAILED has no entry, because it isn't part of SecurityScanState and the screen shows an error
 * view for it instead.
 */
import type { LucideIcon } from 'lucide-react-native';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Signal from 'lucide-react-native/icons/signal';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { localize } from '@/localization/localize';
import type { ColorToken } from '@/ui/theme/colorTokens';
import type { SecurityScanState } from './scanStatus';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Code that reads a look must cope without an icon, which SCANNING lacks, and without a
 * connection, which is set only for the two states that have no Wi-Fi network to name.
 */
interface Look {
  title: string;
  text: string;
  Icon?: LucideIcon;
  color: ColorToken;
  /** Stands in place of the network's name. */
  connection?: string;
}

/**
 * Shared by MOBILE_DATA and NO_NETWORK, where there is no Wi-Fi network to judge.
 */
const onlyWifi = label(
  'Wi-Fi Security only monitors Wi-Fi networks. If you connect to an insecure Wi-Fi network, we will alert you.',
);

/**
 * The Record type demands an entry for each state, so a state added to SecurityScanState doesn't
 * compile until it has a look here.
 */
export const scanLooks: Record<SecurityScanState, Look> = {
  SCANNING: {
    title: title('Scanning Wi-Fi network...'),
    text: label(
      'Future scans will happen automatically. You will receive a notification if you connect to an insecure Wi-Fi network.',
    ),
    color: 'primary',
  },
  NO_DEFECT: {
    title: title('Wi-Fi network is secure'),
    text: label(
      'There are no network issues. If you connect to an insecure Wi-Fi network, we will alert you.',
    ),
    Icon: ShieldCheck,
    color: 'networkSecureColor',
  },
  DEFECT: {
    title: title('Wi-Fi Network is not secure'),
    text: label(
      'Secure your Wi-Fi network by switching to a trusted Wi-Fi network or disabling Wi-Fi to use mobile data.',
    ),
    Icon: ShieldAlert,
    color: 'warningIconColor',
  },
  MOBILE_DATA: {
    title: title('Mobile data connection'),
    text: onlyWifi,
    Icon: Signal,
    color: 'grayAccent',
    connection: label('Connected to Mobile Data'),
  },
  NO_NETWORK: {
    title: title('No network connection'),
    text: onlyWifi,
    Icon: WifiOff,
    color: 'grayAccent',
    connection: label('No connection'),
  },
  IS_TRUSTED: {
    title: title('Trusted network connection'),
    text: label(
      'You added this network to the trusted network list. View the trusted network list to manage networks.',
    ),
    Icon: BadgeCheck,
    color: 'primary',
  },
  IS_CARRIER_TRUSTED: {
    title: title('Carrier hotspot connection'),
    text: label("You're connected to a Wi-Fi hotspot provided by your carrier."),
    Icon: BadgeCheck,
    color: 'primary',
  },
};
