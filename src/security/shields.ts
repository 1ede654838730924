import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { MalwareSDK } from '@/platform/malwareSdk';
import { ignore } from '@/services/helpers/ignore';
import { makeQueue } from '@/services/helpers/queue';

export enum SHIELD {
  APP_INSTALL_SHIELD = 0,
  WEB_SHIELD = 1,
  FILE_SHIELD = 2,
}

/** In the order in which they are shown. */
export const shields = [SHIELD.APP_INSTALL_SHIELD, SHIELD.FILE_SHIELD, SHIELD.WEB_SHIELD];

/** The reads and sets of one shield take turns, so that a late read never undoes a switch. */
const controls = {
  [SHIELD.APP_INSTALL_SHIELD]: {
    inTurn: makeQueue(),
    isSwitchedOn: () => MalwareSDK.isAppShieldFeatureEnable(),
    set: (isOn: boolean) => MalwareSDK.setAppShieldFeatureEnable(isOn),
    isPermitted: async () => true,
  },
  [SHIELD.FILE_SHIELD]: {
    inTurn: makeQueue(),
    isSwitchedOn: () => MalwareSDK.isFileShieldFeatureEnable(),
    set: (isOn: boolean) => MalwareSDK.setFileShieldFeatureEnable(isOn),
    isPermitted: () => AdditionalPermissions.isExternalStorageManager(),
  },
  [SHIELD.WEB_SHIELD]: {
    inTurn: makeQueue(),
    isSwitchedOn: () => MalwareSDK.isWebShieldFeatureEnable(),
    set: (isOn: boolean) => MalwareSDK.setWebShieldFeatureEnable(isOn),
    isPermitted: () => MalwareSDK.isAccessibilityPermissionEnabled(),
  },
};

export const hasShieldPermission = (shield: SHIELD): Promise<boolean> => controls[shield].isPermitted();

export const setShield = (shield: SHIELD, isOn: boolean): Promise<void> =>
  controls[shield].inTurn(async () => controls[shield].set(isOn));

/** A shield protects only while its switch and its permission are both on. */
export function isShieldOn(shield: SHIELD): Promise<boolean> {
  const { inTurn, isSwitchedOn, isPermitted } = controls[shield];
  return inTurn(async () => (await Promise.all([isSwitchedOn(), isPermitted()])).every(Boolean));
}

/** The same for the file shield, whose switch is sent back to the engine while the access to files is held. */
export function readFileShield(): Promise<boolean> {
  const { inTurn, isSwitchedOn, isPermitted, set } = controls[SHIELD.FILE_SHIELD];
  return inTurn(async () => {
    const isOn = await isSwitchedOn();
    if (!(await isPermitted())) return false;
    await (async () => set(isOn))().catch(ignore);
    return isOn;
  });
}
