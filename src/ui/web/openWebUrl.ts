import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type InAppBrowserResult, inAppBrowser } from '@/platform/inAppBrowser';
import { isAndroid } from '@/platform/operatingSystem';
import { themes } from '../theme/themes';

/** Opens a page in the phone's own browser view over the app. Resolves when the user has closed it. */
export async function openWebUrl(url: string): Promise<InAppBrowserResult> {
  return inAppBrowser.open(url, {
    toolbarColor: themes[whiteLabelConfiguration.theme].colors.primary,
    secondaryToolbarColor: 'black',
    controlsColor: 'white',
    dismissButtonStyle: 'done',
    readerMode: false,
    showTitle: true,
    enableBarCollapsing: isAndroid,
    enableDefaultShareMenuItem: true,
  });
}
