import {
  FIND_MY_APP_LINK,
  FIND_MY_DEVICE_WEB_URL,
  FIND_MY_PHONE_APP_LINK,
  FIND_MY_STORE_URL,
} from '@/config/environment';
import { deviceInfo } from '@/platform/deviceInfo';
import { links } from '@/platform/links';
import { isIOS } from '@/platform/operatingSystem';
import { Tools } from '@/platform/tools';
import { openWebUrl } from '@/ui/web/openWebUrl';

/** The system's own app where the phone has it; else its store page, or on Android its web site. */
export async function openFindMyDevice(): Promise<void> {
  if (isIOS) {
    const FIND_MY_DEVICE_APP_LINK_IOS =
      Number.parseInt(deviceInfo.getSystemVersion(), 10) >= 13 ? FIND_MY_APP_LINK : FIND_MY_PHONE_APP_LINK;
    const isInstalled = await links.canOpenURL(FIND_MY_DEVICE_APP_LINK_IOS);
    await links.openURL(isInstalled ? FIND_MY_DEVICE_APP_LINK_IOS : FIND_MY_STORE_URL);
  } else if (!(await Tools.launchFindMyDeviceAppIfInstalled())) {
    await openWebUrl(FIND_MY_DEVICE_WEB_URL);
  }
}
