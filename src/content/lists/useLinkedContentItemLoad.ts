import { useCallback, useEffect, useState } from 'react';
import type { ContentItem } from '@/config/contentItem';

/** The linked item that is about to open. The pause lets the notice of an earlier one go, and begin anew. */
export function useLinkedContentItemLoad<Item extends ContentItem = ContentItem>() {
  const [request, setRequest] = useState<{ item: Item; isLoading: boolean } | null>(null);

  useEffect(() => {
    if (!request || request.isLoading) return undefined;
    const timer = setTimeout(
      () => setRequest((latest) => (latest === request ? { ...request, isLoading: true } : latest)),
      100,
    );
    return () => clearTimeout(timer);
  }, [request]);

  return {
    loadingLinkedContentItem: request?.isLoading ? request.item : null,
    loadLinkedContentItem: useCallback(
      (item: Item) =>
        setRequest((earlier) => (earlier?.item === item ? earlier : { item, isLoading: false })),
      [],
    ),
    abortLoadingLinkedContentItem: useCallback(() => setRequest(null), []),
  };
}
