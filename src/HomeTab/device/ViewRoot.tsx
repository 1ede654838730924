/*
 * Puts the device page together: a scrolling container with the claims header laid over it.
 * Scrolling feeds the offset that drives the header, and the header reports its measured height
 * back, which sizes the blank space at the top of the content. Header and space depend on the same
 * condition, so the content is never pushed down for nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceTab } from '@/homeDevices/DeviceTab';
import type { SynthesizedDevice } from '@/services/devices/useSynthesizedDevice';
import { useFeatures } from '@/services/features/features';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { Container } from '@/ui/screen/Container';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useScrollPosition } from '@/ui/screen/parallax';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import { DeviceTabHeader, headerMaxHeight } from './DeviceTabHeader';

export function ViewRoot({ device }: { device: SynthesizedDevice }) {
  const [scrollOffset, onScroll] = useScrollPosition();
  // Only ever grows. The value also goes back to the header as its minimum, so a measured 230
  // makes the space 230, and the next layout reports 230 again, which settles it.
  const [headerHeight, setHeaderHeight] = useState(headerMaxHeight);
  const { claimFilingFeature, claimTrackingFeature } = useFeatures();
  // A failed load adds an error view with a retry above the tab, which is still drawn.
  const loading = useFeatureLoading();
  // Coverage alone doesn't bring up the header; its card appears only alongside filing or
  // tracking.
  const hasHeader = Boolean(claimFilingFeature || claimTrackingFeature);

  return (
    <View style={styles.screen}>
      {hasHeader && (
        <DeviceTabHeader
          scrollOffset={scrollOffset}
          height={headerHeight}
          onLayout={({ nativeEvent }) => setHeaderHeight(Math.max(headerHeight, nativeEvent.layout.height))}
        />
      )}
      <Container location="Device" onScroll={onScroll} contentContainerStyle={styles.content}>
        {hasHeader && <VerticalSpace height={headerHeight} />}
        {loading.state === 'Error' && <ErrorView retryAction={loading.retry} />}
        <DeviceTab device={device} style={styles.tab} />
      </Container>
    </View>
  );
}

/**
 * Hiding the overflow keeps the header from showing above this view when it slides up.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: { paddingBottom: 0 },
  tab: { paddingBottom: 96 },
});
