import { useMemo } from 'react';
import type { ContentDevice } from '@/config/contentItem';
import { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { localization } from '@/localization/deviceLocalization';
import { useFeatures } from '@/services/features/features';

export type ContentApi = QuenbyContent.ApiImpl;

/** The content client, asking in the phone's languages. */
export function getContentApi(apiKey: string, environment: string): ContentApi {
  const api = QuenbyContent.getInstance(apiKey, environment);
  api.setPreferredLanguages(localization.languageTags);
  return api;
}

/** The client of the content feature. There is none while the features load, and when they bring no key. */
export function useContentApi(): ContentApi | undefined {
  const { contentFeature } = useFeatures();
  const settings = contentFeature?.enabled ? contentFeature : undefined;
  const [apiKey, environment] = [settings?.apiKey, settings?.environment];
  return useMemo(
    () => (apiKey && environment ? getContentApi(apiKey, environment) : undefined),
    [apiKey, environment],
  );
}

export function convertPlatform(system: string): QuenbyContent.Platform | undefined {
  if (system === 'android') return QuenbyContent.Platform.ANDROID;
  return system === 'ios' ? QuenbyContent.Platform.IOS : undefined;
}

/** What a query tells the server about a device: never its name. */
export const contentSubject = ({ brand, model }: ContentDevice, system: string) => ({
  device: { brand, model },
  platform: convertPlatform(system),
});
