import { links } from '@/platform/links';

/** Tries whatever the system says: it denies knowing apps that the build doesn't name, and opens them all the same. */
export async function openStorePath(link: string): Promise<void> {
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
