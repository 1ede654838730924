import { useEffect } from 'react';
import { links } from '../../platform/links';
import { firstScreenShown } from '../../services/navigation/firstScreenShown';
import { openLink } from './openLink';

/** Opens the link that started the app and every later one, as soon as there are tabs to open it in. */
export function useIncomingLinks(): void {
  useEffect(() => {
    void links.getInitialURL().then((link) => link && open(link));
    return links.onUrl(open);
  }, []);
}

async function open(link: string): Promise<void> {
  await firstScreenShown();
  openLink(link);
}
