import { useEffect, useMemo, useRef, useState } from 'react';
import type { TrendingContentItemImage } from '@/config/contentItem';
import { getUrlsForLocalImages } from '../loading/trendingImages';

const PATIENCE = 3000;

/** A picture that fails or is slow gives way to a built-in one, for good. */
export function useTrendingItemImage(image: TrendingContentItemImage | undefined) {
  const [hasGivenUp, setGivenUp] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A browser loads the picture anew whenever one of these changes.
  const reports = useMemo(() => {
    const onLoadError = () => setGivenUp(true);
    const onLoadEnd = () => clearTimeout(timer.current);
    function onLoadStart() {
      onLoadEnd();
      timer.current = setTimeout(onLoadError, PATIENCE);
    }
    return { onLoadStart, onLoadEnd, onLoadError };
  }, []);
  useEffect(() => reports.onLoadEnd, [reports]);

  const imageUrl = (hasGivenUp ? image?.fallbackUrl : image?.url) ?? getUrlsForLocalImages()[0];
  return { imageUrl, ...reports };
}
