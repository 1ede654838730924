import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { isBrowser } from '../../platform/operatingSystem';
import { useFeatures } from '../../services/features/features';
import { Container } from '../../settings/Container';
import { VerticalSpace } from '../../ui/text/VerticalSpace';
import type { SynthesizedDevice } from '../useSynthesizedDevice';
import { DeviceTab } from './DeviceTab';
import { DeviceTabHeader, headerMaxHeight } from './DeviceTabHeader';

export function ViewRoot({ device }: { device: SynthesizedDevice }) {
  const [scrollOffset] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
      useNativeDriver: !isBrowser,
    }),
  );
  // The most that it was: it also changes a little while it gives way.
  const [headerHeight, setHeaderHeight] = useState(headerMaxHeight);
  const { claimFilingFeature, claimTrackingFeature } = useFeatures();
  const hasHeader = Boolean(claimFilingFeature || claimTrackingFeature);

  return (
    <View style={styles.screen}>
      <Container onScroll={onScroll} contentContainerStyle={styles.content}>
        {hasHeader && <VerticalSpace height={headerHeight} />}
        <DeviceTab device={device} />
      </Container>
      {hasHeader && (
        <DeviceTabHeader
          scrollOffset={scrollOffset}
          onLayout={({ nativeEvent }) =>
            setHeaderHeight((height) => Math.max(height, nativeEvent.layout.height))
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { paddingBottom: 0 },
});
