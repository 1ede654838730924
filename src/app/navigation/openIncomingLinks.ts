import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { firstScreenShown } from '@/services/navigation/firstScreenShown';
import { linksReleased } from '@/services/navigation/heldLinks';
import { openLink } from './openLink';

let isLaunchLinkOpened = false;

export const wasLaunchLinkOpened = (): boolean => isLaunchLinkOpened;

/** Opens the link that started the app and every later one in turn, so that the last one stays in front. */
export function openIncomingLinks(): void {
  let last: Promise<unknown> = links
    .getInitialURL()
    .then(open)
    .then((isOpened) => {
      isLaunchLinkOpened = isOpened;
    }, ignore);
  links.onUrl((link) => {
    last = last.then(() => open(link));
  });
}

async function open(link: string | null): Promise<boolean> {
  if (!link) return false;
  await linksReleased();
  await firstScreenShown();
  return openLink(link);
}
