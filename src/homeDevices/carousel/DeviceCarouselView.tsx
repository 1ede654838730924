/*
 * Puts the carousel of names over the content of the active device. Both follow the same `index`,
 * which the parent owns, so a swipe or tap in the band changes the tab through `setIndex`.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceNameFormatter } from '@/services/devices/deviceNameFormatter';
import { deferRendering } from '@/ui/loading/deferRendering';
import { Container } from '@/ui/screen/Container';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DeviceTab } from '../DeviceTab';
import type { OwnedConnectedDevice } from '../list/connectedDevice';
import { DeviceCarousel } from './DeviceCarousel';

interface DeviceCarouselViewProps {
  devices: readonly OwnedConnectedDevice[];
  index: number;
  setIndex: (index: number) => void;
}

/** The names of all devices, over the tab of the one in view. */
export function DeviceCarouselView({ devices, index, setIndex }: DeviceCarouselViewProps) {
  const { primary, lightBackground } = useTheme().colors;
  // Keeps the same array until the devices change, because the carousel recalculates its widths
  // and compares its names by this list.
  const items = useMemo(
    () => devices.map((device) => ({ name: deviceNameFormatter(device, true) })),
    [devices],
  );
  return (
    <View style={[styles.screen, { backgroundColor: lightBackground }]}>
      <DeviceCarousel
        items={items}
        index={index}
        setIndex={setIndex}
        style={[styles.band, { backgroundColor: primary }]}
      />
      <DeferredContentHost device={devices[index]} />
    </View>
  );
}

/**
 * An index without a device, as in an empty list, leaves the container empty.
 */
const ContentHost = ({ device }: { device?: OwnedConnectedDevice }) => (
  <Container location="My devices" scrollViewProps={{ showsVerticalScrollIndicator: false }}>
    {device && <DeviceTab device={{ ...device, name: deviceNameFormatter(device) }} style={styles.tab} />}
  </Container>
);

/**
 * Only the content is deferred, so the band does not wait for it. The wrapper is made once,
 * outside the component; made during a render, it would be a new type each time and mount the
 * content again.
 */
const DeferredContentHost = deferRendering(ContentHost, { frames: 20, indicator: true });

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: { height: 68 },
  tab: { paddingTop: 7 },
});
