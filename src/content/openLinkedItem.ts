/*
 * Sends the reader from a content item to a viewer screen, chosen by whether the address ends in
 * ".pdf", with the item's title as the header.
 */
import type { ContentItem } from '@/config/contentItem';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { isWebAddress } from '@/ui/web/pageMessage';

interface Viewers {
  pdf: 'ContentPdfViewerScreen' | 'PdfViewerScreen';
  web: 'ContentWebViewScreen' | 'InventoryWebViewScreen';
}

/**
 * Used unless the caller passes its own pair of screens.
 */
const contentViewers: Viewers = { pdf: 'ContentPdfViewerScreen', web: 'ContentWebViewScreen' };

/** Opens an outside page or PDF in the current stack; anything but a web address opens nothing. */
export function openLinkedItem(
  navigation: AppNavigation,
  { url, title: headerTitle }: ContentItem,
  { knowsPdfs = true, viewers = contentViewers } = {},
): void {
  if (!isWebAddress(url)) return;
  // The end of the whole address counts, in any letter case: "/Guide.PDF" goes to the PDF viewer,
  // "/guide.pdf?page=2" to the web viewer. With knowsPdfs false both go to the web viewer.
  if (knowsPdfs && url.toLowerCase().endsWith('.pdf')) {
    const data = { type: 'URL', content: url } as const;
    navigation.navigate(viewers.pdf, { data, loadWithSpinner: true, headerTitle });
  } else {
    navigation.navigate(viewers.web, { uri: url, headerTitle });
  }
}
