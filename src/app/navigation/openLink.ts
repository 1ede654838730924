import { resolvePath } from './linkTable';
import { openInTab } from './openInTab';
import { pathOfLink } from './pathOfLink';

/** Opens the screen that a link names, when its tab is there, and says whether it did. */
export function openLink(link: string): boolean {
  const path = pathOfLink(link);
  const target = path === undefined ? undefined : resolvePath(path);
  return target !== undefined && openInTab(target.tab, target.screen, target.params);
}
