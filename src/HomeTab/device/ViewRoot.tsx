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
  const { claimFilingFeature, claimTrackingFeature } = useFeatures();
  const hasHeader = Boolean(claimFilingFeature || claimTrackingFeature);

  return (
    <View style={styles.screen}>
      <Container onScroll={onScroll} contentContainerStyle={styles.content}>
        {hasHeader && <VerticalSpace height={headerMaxHeight} />}
        <DeviceTab device={device} />
      </Container>
      {hasHeader && <DeviceTabHeader scrollOffset={scrollOffset} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { paddingBottom: 0 },
});
