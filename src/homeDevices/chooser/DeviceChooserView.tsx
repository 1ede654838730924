/*
 * Lays devices out as a scrolling grid of tiles, or shows an illustration for the platform when
 * there are none. Each entry is spread into its tile together with its index. An entry without an
 * id is keyed by its position instead.
 */
import { FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { Illustration } from '@/ui/illustrations/Illustration';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DeviceTile, type TileEntry } from './DeviceTile';

/**
 * Kept free below the content, so that the last row can be scrolled clear of the floating button.
 */
const roomForButton = 88;

const draw = ({ item, index }: ListRenderItemInfo<TileEntry>) => (
  <View style={styles.cell}>
    <DeviceTile {...item} index={index} />
  </View>
);

/** Two columns, filled from left to right. Only the tiles near the window are drawn. */
export function DeviceChooserView({ devices }: { devices: readonly TileEntry[] }) {
  // Both hooks come before the early return: React needs the same hooks on every render, also when
  // the last device goes.
  const edge = useCoveredEdge();
  const backgroundColor = useTheme().colors.lightBackground;
  if (devices.length === 0) return <NoDevices color={backgroundColor} />;
  return (
    <FlatList
      data={devices}
      numColumns={2}
      renderItem={draw}
      keyExtractor={({ id }, index) => id ?? String(index)}
      windowSize={7}
      style={{ backgroundColor }}
      contentContainerStyle={{ padding: 10, paddingBottom: edge + roomForButton }}
    />
  );
}

/** What the button below begins. */
const NoDevices = ({ color }: { color: string }) => (
  <View style={[styles.empty, { backgroundColor: color }]}>
    <Illustration name={isIOS ? 'carouselDevicesIos' : 'carouselDevicesAndroid'} width={280} height={220} />
  </View>
);

/**
 * Half the width, not a flexible one, keeps a lone tile in the last row as wide as the others.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', padding: 6 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: roomForButton },
});
