import { useState } from 'react';
import { View } from 'react-native';
import { fetchSundrelPolicy } from '@/services/coverages/fetchSundrelPolicy';
import { insets } from '@/ui/modal/insets';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { ErrorView } from '@/ui/screen/ErrorView';

/** Stands in place of a screen while the cache lacks the coverages; the screen sees by itself when they come. */
export function CoveragesMissing() {
  const [isLoading, setLoading] = useState(false);
  const retry = async () => {
    setLoading(true);
    await fetchSundrelPolicy('network-only');
    setLoading(false);
  };
  return (
    <View style={{ flex: 1, paddingTop: insets.top + 48, paddingBottom: insets.bottom }}>
      <ErrorView fullScreen retryAction={retry} />
      <LoadingOverlay visible={isLoading} />
    </View>
  );
}
