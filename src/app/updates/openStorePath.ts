/*
 * Works out the store address for a tenant and platform and asks the system to open it. Failures
 * are logged, not thrown, so the promise resolves even when no store was opened.
 */
import type { WhiteLabelConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { links } from '@/platform/links';
import { selectByPlatform } from '@/platform/operatingSystem';

type StorePaths = Pick<WhiteLabelConfiguration, 'storePath' | 'appStorePath' | 'playStorePath'>;

/** Opens the app's page in the store. */
export async function openStorePath(tenant: StorePaths = whiteLabelConfiguration): Promise<void> {
  const { storePath, appStorePath = '', playStorePath = '' } = tenant;
  // A tenant's storePath takes precedence on both platforms; the platform's own path counts only
  // when storePath is null or undefined.
  const url = storePath ?? selectByPlatform({ android: playStorePath, ios: appStorePath });
  try {
    const isSupported = await links.canOpenURL(url);
    if (!isSupported) return console.error(`'${url}' is not a supported URL`);
    await links
      .openURL(url)
      .catch((error) => console.error(`Unable to openUrl ${JSON.stringify(error)} ${isSupported}`));
  } catch (error) {
    console.error(`An error occurred ${JSON.stringify(error)}`);
  }
}
