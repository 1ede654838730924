/*
 * Shows the steps a user should expect for one kind of device, as a bordered list of rows with an
 * icon and a text. The rows come from a fixed table that is built when the module loads, and the
 * component only picks the list for its device type and draws it.
 */
import Camera from 'lucide-react-native/icons/camera';
import Info from 'lucide-react-native/icons/info';
import Pointer from 'lucide-react-native/icons/pointer';
import QrCode from 'lucide-react-native/icons/qr-code';
import ScanSearch from 'lucide-react-native/icons/scan-search';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';
import { IconRow } from '../../parts/IconRow';

const label = localize('LABEL');

/**
 * Made once at module level so that each icon stays the same component from render to render.
 * Created during a render, it would be a new type every time and React would mount it afresh.
 */
const crack = lineIcon(ScanSearch);
const touch = lineIcon(Pointer);
const information = lineIcon(Info);
const shield = lineIcon(ShieldCheck);

/**
 * The Record type demands a list for each DeviceType, so a newly added kind fails to compile until
 * it has one. Rows appear in the order given here, and that order carries meaning: a phone starts
 * with the crack test, a tablet with the touch test.
 */
const expectations: Record<DeviceType, [IconComponent, string][]> = {
  [DeviceType.Phone]: [
    [
      crack,
      label(
        "The diagnostic starts with a crack screen test. You'll need a clean, flawless mirror and grant access to your phone’s camera.",
      ),
    ],
    [touch, label('Then we will begin the touch screen test.')],
    [information, label('After the tests we’ll need your phone’s IMEI.')],
    [shield, label('Your phone is protected after it passes both tests.')],
  ],
  [DeviceType.Tablet]: [
    [information, label('We’ll need to collect some information about your tablet.')],
    [lineIcon(QrCode), label('Use the same tablet to scan the QR code and start the diagnostic test.')],
    [touch, label('The diagnostic starts with a touch screen test.')],
    [
      crack,
      label(
        "Next for the crack screen test, you'll need a clean, flawless mirror and grant access to your tablet’s camera.",
      ),
    ],
    [shield, label('Your tablet is protected if it passes both tests.')],
  ],
  [DeviceType.Watch]: [
    [information, label('We’ll need to collect some information about your smartwatch.')],
    [
      lineIcon(Camera),
      label('To check for cracks, capture and upload a photo of the front of your smartwatch.'),
    ],
    [shield, label('Your smartwatch is protected when the images are successfully uploaded.')],
  ],
};

/**
 * The text is the row's key, so it may occur only once within a list. Each row but the first gets
 * a line above it, so the four rows of a phone have three lines between them. For the first row
 * the style is false, which React Native skips.
 */
export const DiagnosticCard = ({ deviceType }: { deviceType: DeviceType }) => (
  <View role="list" style={styles.card}>
    {expectations[deviceType].map(([Icon, text], place) => (
      <View key={text} role="listitem" style={[styles.row, place > 0 && styles.separated]}>
        <IconRow Icon={Icon}>{text}</IconRow>
      </View>
    ))}
  </View>
);

/**
 * Shared by the card's outline and the lines between rows, so that both keep one colour.
 */
const borderColor = '#D6D6D6';

/**
 * The side padding belongs to the card and not to the rows, so the lines between rows stop 16
 * short of the outline on either side.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor, borderRadius: 12, paddingHorizontal: 16 },
  row: { paddingVertical: 14 },
  separated: { borderTopWidth: 1, borderColor },
});
