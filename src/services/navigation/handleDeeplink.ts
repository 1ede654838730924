import { links } from '@/platform/links';

/**
 * Opens a link, or else the fallback. It resolves only when the link itself was handled (also when no app can
 * open it); a caller can so tell whether the user got where the link points.
 */
export async function handleDeeplink(link: string, fallback: string): Promise<void> {
  try {
    if (await links.canOpenURL(link)) await links.openURL(link);
  } catch (error) {
    const outcome = (await openFallback(fallback)) ? 'handled' : 'handling failed';
    throw new Error(
      `[DeeplinkHandler] fallback URL ${outcome} ${fallback} with original error ${String(error)}`,
    );
  }
}

async function openFallback(fallback: string): Promise<boolean> {
  if (!(await links.canOpenURL(fallback))) return false;
  await links.openURL(fallback);
  return true;
}
