import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { firstScreenShown } from '@/services/navigation/firstScreenShown';
import { openLink } from './openLink';

/** Opens the link that started the app and every later one in turn, so that the last one stays in front. */
export function openIncomingLinks(): void {
  let last = links.getInitialURL().then(open).catch(ignore);
  links.onUrl((link) => {
    last = last.then(() => open(link));
  });
}

async function open(link: string | null): Promise<void> {
  if (!link) return;
  await firstScreenShown();
  openLink(link);
}
