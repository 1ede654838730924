import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { links } from '@/platform/links';
import { selectByPlatform } from '@/platform/operatingSystem';

/** The app's own page in the phone's store. */
function storePage(): string {
  const { storePath, appStorePath = '', playStorePath = '' } = whiteLabelConfiguration;
  return storePath || selectByPlatform({ android: playStorePath, ios: appStorePath });
}

/** Tries whatever the system says: it denies knowing apps that the build doesn't name, and opens them all the same. */
export async function openStorePath(link = storePage()): Promise<void> {
  try {
    // An iPhone even rejects the question then.
    const canOpen = await links.canOpenURL(link).catch(() => false);
    await links
      .openURL(link)
      .catch((error) => console.error(`Unable to openUrl ${JSON.stringify(error)} ${canOpen}`));
  } catch (error) {
    console.error(`An error occurred ${JSON.stringify(error)}`);
  }
}
