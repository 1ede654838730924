import { storePromise } from '../appStore';
import { navigationRef } from './navigationRef';

/** Resolves once the app has chosen its first screen and, where that is one of the tabs, they are there. */
export async function firstScreenShown(): Promise<void> {
  const store = await storePromise;
  const isShown = () => {
    const { navigator } = store.getState().navigation;
    return navigator === 'Tabs' ? hasTabs() : navigator !== 'Initial';
  };
  while (!isShown()) await new Promise((resolve) => setTimeout(resolve, 50));
}

/** The tab bar's script may still be loading. */
const hasTabs = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.some(({ state }) => state?.type === 'tab');
