/*
 * Gives a component one number from the remote configuration, read after the settings, the
 * defaults and the fetch have all gone through.
 */
import { useCallback } from 'react';
import { remoteConfig } from '@/platform/remoteConfig';
import { useAnswer } from '@/services/helpers/useAnswer';

export const COMPANION_APP_DESCRIPTION_CONFIG_KEY = 'companion_app_description_config_key';

async function fetchNumber(key: string): Promise<number> {
  // The first three results are skipped; the fourth decides between the number and 0.
  const [, , , isFresh] = await Promise.all([
    remoteConfig.reset(),
    remoteConfig.setConfigSettings({ minimumFetchIntervalMillis: 300 }),
    remoteConfig.setDefaults({ [COMPANION_APP_DESCRIPTION_CONFIG_KEY]: 0 }),
    remoteConfig.fetchAndActivate(),
  ]);
  return isFresh ? remoteConfig.getNumber(key) : 0;
}

/** 0 until a fresh value has come. */
export function useRemoteConfig(key: string): { config: number } {
  // Changes with the key alone, so a redraw doesn't hand `useAnswer` a new question.
  const ask = useCallback(() => fetchNumber(key), [key]);
  const [config] = useAnswer(ask, 0);
  return { config };
}
