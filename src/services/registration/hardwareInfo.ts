import { deviceInfo } from '@/platform/deviceInfo';
import { isIOS } from '@/platform/operatingSystem';

/** By what servers know this model. Users read `deviceInfo.getModel()`. */
export const getModelForServers = (): string => (isIOS ? deviceInfo.getDeviceId() : deviceInfo.getModel());

export async function getBrandAndModel() {
  return { brand: await deviceInfo.getManufacturer(), model: getModelForServers() };
}

/** The phone as the gateway registers it. */
export async function getHardwareInfo(lineNumber?: string | null) {
  const { brand, model } = await getBrandAndModel();
  return {
    uid: await deviceInfo.getUniqueId(),
    lineNumber,
    platform: isIOS ? ('IOS' as const) : ('ANDROID' as const),
    brand,
    model,
    nickname: await deviceInfo.getDeviceName(),
  };
}
