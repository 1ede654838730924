/*
 * Loads the tutorial item for a device and reports it as a load state. The request is built from
 * the steadied device, the system version and the platform; useLoader runs it when the caller
 * refreshes.
 */
import { useCallback } from 'react';
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import { type ContentApi, convertPlatform } from '../contentApi';
import { inProgress, useLoader } from '../useLoader';
import { convertTutorialContentItem } from './parseContentItem';
import { useSteadyDevice } from './useSteadyDevice';

export type TutorialContentItemLoadState =
  | { type: 'InProgress' }
  | { type: 'Success'; tutorialContentItem: ContentItem }
  | { type: 'NullResponse' }
  | { type: 'Failure' };

interface TutorialLoad {
  device: ContentDevice;
  osVersion: string;
  platform: string;
  api?: ContentApi | null;
  shouldDelay?: boolean;
}

/** A device's self-help page. Without a content client it stays in progress. */
export function useTutorialContentItem({
  device: givenDevice,
  osVersion,
  platform,
  api,
  shouldDelay = true,
}: TutorialLoad): [refresh: () => void, state: TutorialContentItemLoadState] {
  const device = useSteadyDevice(givenDevice);
  const load = useCallback(async (): Promise<TutorialContentItemLoadState> => {
    if (!api) return inProgress;
    // The deviceName isn't sent, yet it is part of the resulting item, so a new name also makes a
    // new load.
    const contentItem = await api.tutorialContentItem().for({
      device: { brand: device.brand, model: device.model, os: { version: osVersion } },
      platform: convertPlatform(platform),
    });
    // Kept apart from Failure: the request went through, but there is no page for this device.
    if (!contentItem) return { type: 'NullResponse' };
    return { type: 'Success', tutorialContentItem: convertTutorialContentItem({ contentItem, device }) };
  }, [device, osVersion, platform, api]);
  return useLoader(load, shouldDelay);
}
