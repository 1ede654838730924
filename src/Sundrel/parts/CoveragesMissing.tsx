import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fetchSundrelPolicy } from '@/services/coverages/fetchSundrelPolicy';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { ErrorView } from '@/ui/screen/ErrorView';

/** Stands in place of a screen while the cache lacks the coverages; the screen sees by itself when they come. */
export function CoveragesMissing() {
  const { top, bottom } = useSafeAreaInsets();
  const [isLoading, setLoading] = useState(false);
  const retry = async () => {
    setLoading(true);
    await fetchSundrelPolicy('network-only');
    setLoading(false);
  };
  return (
    <View style={{ flex: 1, paddingTop: top + 48, paddingBottom: bottom }}>
      <ErrorView fullScreen retryAction={retry} />
      <LoadingOverlay visible={isLoading} />
    </View>
  );
}
