import { resolvePath } from './linkTable';
import { openInTab } from './openInTab';
import { pathOfLink } from './pathOfLink';

/** Opens the screen that a link names, when its tab is there. Links that name nothing of the app are left alone. */
export function openLink(link: string): void {
  const path = pathOfLink(link);
  const target = path === undefined ? undefined : resolvePath(path);
  if (target) openInTab(target.tab, target.screen, target.params);
}
