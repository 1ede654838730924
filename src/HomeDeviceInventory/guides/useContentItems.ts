/*
 * Loads the guide lists of one device and hands out the state of that load, with the lists in it
 * on success.
 */
import { useCallback, useEffect, useState } from 'react';
import type { ContentDevice } from '@/config/contentItem';
import { getValidContentEnvironment } from '@/config/environment';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { getContentApi } from '@/content/contentApi';
import { fetchContentLists } from '@/content/fetchContentLists';
import { useLoader } from '@/content/useLoader';
import { operatingSystem } from '@/platform/operatingSystem';
import { useAppSelector } from '@/services/appStore';
import { selectUserData } from '../selectors';

/** The guides for the device as it is at first: they load once. */
export function useContentItems(firstDevice: ContentDevice) {
  // The state setter is left out on purpose: a caller may pass a new object at each render without
  // `load` changing.
  const [device] = useState(firstDevice);
  const { contentApiKey, contentEnvironment } = useAppSelector(selectUserData);
  const load = useCallback(async () => {
    // Without a key `api` is null, but the fetch is called all the same and has to deal with that.
    const lists = await fetchContentLists({
      api: contentApiKey
        ? getContentApi(contentApiKey, getValidContentEnvironment(contentEnvironment))
        : null,
      device,
      platform: operatingSystem,
      isHowToAndTroubleshootingEnabled: whiteLabelConfiguration.howToAndTroubleshootingContent ?? false,
    });
    // `as const` keeps the literal type, by which callers tell this state from the others.
    return { type: 'Success' as const, lists };
  }, [device, contentApiKey, contentEnvironment]);
  const [start, state] = useLoader(load, true);
  useEffect(start, [start]);
  return state;
}
