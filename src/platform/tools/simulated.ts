/*
 * Plays the launch of another app, which succeeds only once the controls have installed it.
 */
import { openOutside } from '../phone/otherApps';
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { ToolsModule } from '.';

/**
 * It starts as not installed, so a launch answers false and opens nothing until
 * installFindMyDevice is called.
 */
const findMyDevice = remember('findMyDeviceApp', () => ({ isInstalled: false }));

export const Tools: ToolsModule = standIn('RNTools', {
  launchFindMyDeviceAppIfInstalled() {
    const { isInstalled } = findMyDevice.get();
    if (isInstalled) openOutside('find-my-device:');
    return isInstalled;
  },
});

export const controls = { installFindMyDevice: () => findMyDevice.change({ isInstalled: true }) };
