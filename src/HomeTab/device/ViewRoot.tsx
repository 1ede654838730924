import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFeatures } from '@/services/features/features';
import { Container } from '@/ui/screen/Container';
import { useScrollPosition } from '@/ui/screen/parallax';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import type { SynthesizedDevice } from '../useSynthesizedDevice';
import { DeviceTab } from './DeviceTab';
import { DeviceTabHeader, headerMaxHeight } from './DeviceTabHeader';

export function ViewRoot({ device }: { device: SynthesizedDevice }) {
  const [scrollOffset, onScroll] = useScrollPosition();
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
          height={headerHeight}
          onLayout={({ nativeEvent }) => setHeaderHeight(Math.max(headerHeight, nativeEvent.layout.height))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { paddingBottom: 0 },
});
