import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type InAppBrowserResult, inAppBrowser } from '@/platform/inAppBrowser';
import { isAndroid } from '@/platform/operatingSystem';
import { themes } from '../theme/themes';

/** Opens a page in the phone's own browser view over the app. Resolves when the user has closed it. */
export async function openWebUrl(url: string): Promise<InAppBrowserResult> {
  const { primary, buttonTextColor } = themes[whiteLabelConfiguration.theme].colors;
  return inAppBrowser.open(url, {
    toolbarColor: primary,
    secondaryToolbarColor: 'black',
    controlsColor: buttonTextColor,
    dismissButtonStyle: 'done',
    readerMode: false,
    showTitle: true,
    enableBarCollapsing: isAndroid,
    enableDefaultShareMenuItem: true,
  });
}
