/*
 * Shows the outcome of the Wi-Fi scan with the actions that fit it. The title, text, icon and
 * colour come from scanLooks by state, while the state and the network's name decide which buttons
 * appear. Opening the settings is handled here; trusting a network and viewing the trusted ones
 * are left to the owner's callbacks.
 */
import Wifi from 'lucide-react-native/icons/wifi';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { startWifiSettings } from '@/platform/androidSettings';
import { links } from '@/platform/links';
import { isAndroid } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { keepsSize } from '@/ui/icons/icon';
import { Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { StatusView } from '../../shared/StatusView';
import { OpenWifiSettingsTappedEvent } from '../wifiSecurityEvents';
import { scanLooks } from './scanLooks';
import type { SecurityScanState } from './scanStatus';

const label = localize('LABEL');
const button = localize('BUTTON');

const screenNames: Partial<Record<SecurityScanState, string>> = {
  NO_NETWORK: 'No Network Screen',
  IS_TRUSTED: 'Trusted Screen',
};

/**
 * States without a name of their own, such as DEFECT, but also MOBILE_DATA and FAILED, are
 * reported as "Unsecure Screen". SCANNING and NO_DEFECT don't come here, as they have no settings
 * button.
 */
const getScreenName = (scanState: SecurityScanState) => screenNames[scanState] ?? 'Unsecure Screen';

function onOpenWiFiSettingsClick(scanState: SecurityScanState): void {
  analytics.trackEvent(OpenWifiSettingsTappedEvent(getScreenName(scanState)));
  // Only Android has the native call. On iOS a link is opened instead, and if that fails nothing
  // happens.
  if (isAndroid) startWifiSettings();
  else links.openURL('App-prefs:root=Wi-Fi').catch(ignore);
}

/**
 * Trusting lowers the protection, so onConfirm runs only from the Confirm button. Cancel has no
 * handler and leaves everything as it was.
 */
const showTrustWifiNetworkAlert = (onConfirm: () => void) =>
  showBlockingAlert(
    localize('TITLE')('Trust This Network'),
    label(
      'Trusting this network will add it to your trusted network list. Wi-Fi Security will no longer protect you from potential issues on trusted networks.',
    ),
    { text: button('Cancel'), style: 'cancel' },
    { text: button('Confirm'), onPress: onConfirm },
  );

interface ScanViewProps {
  scanState: SecurityScanState;
  /**
   * When missing or empty, the connection line and the trust button are both left out, as there is
   * no name to show or to trust.
   */
  wifiSSID?: string;
  onTrustWifiNetwork: (ssid: string) => void;
  onViewTrustedWifiNetworks: () => void;
}

export function ScanView({
  scanState,
  wifiSSID,
  onTrustWifiNetwork,
  onViewTrustedWifiNetworks,
}: ScanViewProps) {
  // A look with a connection text replaces "Connected to" and the name. The line still needs a
  // name to appear at all.
  const { title, text, Icon, connection, ...look } = scanLooks[scanState];
  const color = useTheme().colors[look.color];
  // The state's own icon goes with its own connection text. Otherwise the line shows the plain
  // Wi-Fi sign, even if the large picture has another icon.
  const LineIcon = (connection && Icon) || Wifi;
  // On Android, DEFECT with a name gives two buttons, settings and trust; without a name only
  // settings remains. The name to trust is fixed when the button is pressed, so a change of
  // network while the alert is open can't swap it.
  return (
    <StatusView title={title} text={text} picture={Icon && { Icon, color }}>
      {!!wifiSSID && (
        <View style={styles.connection}>
          <LineIcon size={22} color={color} style={keepsSize} aria-hidden />
          <Subhead style={styles.name}>{connection ?? `${label('Connected to')} ${wifiSSID}`}</Subhead>
        </View>
      )}
      {scanState !== 'SCANNING' && scanState !== 'NO_DEFECT' && (
        <DarkButton
          title={button('Open Wi-Fi Settings')}
          onPress={() => onOpenWiFiSettingsClick(scanState)}
        />
      )}
      {scanState === 'DEFECT' && isAndroid && !!wifiSSID && (
        <DarkButton
          secondary
          title={button('Trust This Network')}
          onPress={() => showTrustWifiNetworkAlert(() => onTrustWifiNetwork(wifiSSID))}
        />
      )}
      {scanState === 'IS_TRUSTED' && (
        <DarkButton
          secondary
          title={button('View Trusted Network List')}
          onPress={onViewTrustedWifiNetworks}
        />
      )}
    </StatusView>
  );
}

/**
 * The name takes the width left by the icon, so a long one wraps instead of running off the
 * screen.
 */
const styles = StyleSheet.create({
  connection: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  name: { flex: 1 },
});
