import { useEffect } from 'react';
import { links } from '../../platform/links';
import { storePromise } from '../../services/appStore';
import { navigationRef } from '../../services/navigation/navigationRef';
import { openLink } from './openLink';

/** Opens the link that started the app, once its first screen turns out to be the tabs, and every later one. */
export function useIncomingLinks(): void {
  useEffect(() => {
    void openLaunchLink();
    return links.onUrl(openLink);
  }, []);
}

async function openLaunchLink(): Promise<void> {
  const link = await links.getInitialURL();
  if (!link) return;
  const store = await storePromise;
  const open = () => {
    const { navigator } = store.getState().navigation;
    if (navigator === 'Initial') return;
    unsubscribe();
    if (navigator === 'Tabs') whenTabsAreThere(() => openLink(link));
  };
  const unsubscribe = store.subscribe(open);
  open();
}

/** The tab bar's script may still be loading. */
function whenTabsAreThere(open: () => void): void {
  const hasTabs = () =>
    navigationRef.isReady() &&
    navigationRef.getRootState()?.routes.some(({ state }) => state?.type === 'tab') === true;
  if (hasTabs()) open();
  else setTimeout(() => whenTabsAreThere(open), 50);
}
