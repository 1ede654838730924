/*
 * Gives the key and environment for content, or an empty object without an enabled feature,
 * unchanged until that feature changes.
 */
import { useMemo } from 'react';
import { useFeatures } from '@/services/features/features';

export function useContentConfig(): { apiKey?: string; environment?: string } {
  const { contentFeature } = useFeatures();
  return useMemo(
    () =>
      contentFeature?.enabled
        ? { apiKey: contentFeature.apiKey, environment: contentFeature.environment }
        : {},
    [contentFeature],
  );
}
