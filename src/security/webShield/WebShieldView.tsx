/*
 * Turns a status of the web shield into a picture, a title, a text and at most one button. All the
 * statuses are put in a table at each render, and the current one is looked up by its key.
 * Connected offers to disconnect, the two states of being off offer to connect, and the others
 * offer nothing until the status changes.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShieldOff from 'lucide-react-native/icons/shield-off';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { StatusView } from '../shared/StatusView';
import { WebShieldState as State } from '../webShieldState';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

const protects = label('Safe Browsing protects you by blocking harmful websites.');
/**
 * Without a picture, here and in the next one, so StatusView shows its moving sign.
 */
const connecting = { title: title('Connecting'), text: protects };
const disconnecting = {
  title: title('Disconnecting'),
  text: label(
    'Once disconnected, Safe Browsing will no longer be able to protect you by blocking harmful websites.',
  ),
};
const notConnected = {
  title: title('Not Connected'),
  text: label('Safe Browsing protects you by blocking harmful websites. Connect now to get protected.'),
};
const noNetwork = {
  title: title('No network connection'),
  text: label('Unable to connect. Please check your Wi-Fi or Mobile connection and try again.'),
};

interface WebShieldViewProps {
  /**
   * A plain string, since it comes from the native module and may be one that the table doesn't
   * know.
   */
  scanState: string;
  onConnectClickCallback: () => void;
  onDisconnectClickCallback: () => void;
}

export function WebShieldView({
  scanState,
  onConnectClickCallback,
  onDisconnectClickCallback,
}: WebShieldViewProps) {
  const { colors } = useTheme();
  // Built once per render and used for both Disconnected and Invalid. The Connect button is drawn
  // by comparing with this very object, so a copy of it in the table would lose the button.
  const off = { ...notConnected, picture: { Icon: ShieldOff, color: colors.warningIconColor } };
  const status = {
    [State.Connected]: {
      title: title('Connected'),
      text: protects,
      picture: { Icon: ShieldCheck, color: colors.networkSecureColor },
    },
    [State.Connecting]: connecting,
    [State.Reasserting]: connecting,
    [State.Disconnecting]: disconnecting,
    [State.Disconnected]: off,
    [State.Invalid]: off,
    [State.NoInternet]: { ...noNetwork, picture: { Icon: WifiOff, color: colors.grayAccent } },
  }[scanState];
  // An unknown status draws nothing at all. The hook is called above this return, so the order of
  // hooks stays the same.
  if (!status) return null;

  return (
    <StatusView {...status}>
      <View style={styles.buttons}>
        {scanState === State.Connected && (
          <DarkButton title={button('Disconnect')} onPress={onDisconnectClickCallback} />
        )}
        {status === off && <DarkButton title={button('Connect')} onPress={onConnectClickCallback} />}
      </View>
    </StatusView>
  );
}

/**
 * Keeps the room of the button while there is none, so that the layout doesn't jump between
 * states.
 */
const styles = StyleSheet.create({ buttons: { minHeight: 80 } });
