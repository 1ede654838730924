import { deviceInfo } from '@/platform/deviceInfo';
import { LegacyUpgradeInfo } from '@/platform/legacyUpgradeInfo';
import { isTakenOver, markTakenOver, takeOverMarks } from './takeOverMarks';

/** What the app of the 2.x generation left on the phone, until it is taken over. */
async function legacyAppInstall() {
  if (await isTakenOver(takeOverMarks.generation2)) return undefined;
  const apiKey = await LegacyUpgradeInfo.legacyApiKey();
  const deviceId = await LegacyUpgradeInfo.legacyDeviceId();
  const tenantId = await LegacyUpgradeInfo.legacyTenantId();
  if (!apiKey || !deviceId || !tenantId) return undefined;
  const lineNumber = (await LegacyUpgradeInfo.legacyLineNumber()) || (await deviceInfo.getPhoneNumber());
  return { tenantId, lineNumber, sdkInfo: { apiKey, deviceId } };
}

export const shouldUpgradeAppInstall = async (): Promise<boolean> => Boolean(await legacyAppInstall());

export async function registerUpgradeAppInstall(): Promise<boolean> {
  const legacy = await legacyAppInstall();
  if (!legacy) return false;
  const { doRegistration } = await import('./registerAppInstall');
  if (!(await doRegistration({ type: 'upgrade', ...legacy }))) return false;
  await markTakenOver(takeOverMarks.generation2);
  return true;
}
