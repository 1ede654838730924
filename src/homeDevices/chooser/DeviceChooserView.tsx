import { ScrollView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { Illustration } from '@/ui/illustrations/Illustration';
import { insets } from '@/ui/modal/insets';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DeviceTile, type TileEntry } from './DeviceTile';

const roomForButton = 88;

/** Two columns, filled from left to right. */
export function DeviceChooserView({ devices }: { devices: readonly TileEntry[] }) {
  const { lightBackground } = useTheme().colors;
  const column = (side: number) => (
    <View style={styles.column}>
      {devices.map(
        (entry, index) =>
          index % 2 === side && <DeviceTile key={entry.id ?? index} {...entry} index={index} />,
      )}
    </View>
  );
  if (devices.length === 0) return <NoDevices />;
  return (
    <ScrollView style={{ backgroundColor: lightBackground }} contentContainerStyle={styles.grid}>
      {column(0)}
      {column(1)}
    </ScrollView>
  );
}

/** What the button below begins. */
function NoDevices() {
  const { lightBackground } = useTheme().colors;
  return (
    <View style={[styles.empty, { backgroundColor: lightBackground }]}>
      <Illustration name={isIOS ? 'carouselDevicesIos' : 'carouselDevicesAndroid'} width={280} height={220} />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: insets.bottom + roomForButton },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: roomForButton },
  column: { flex: 1, gap: 12 },
});
