import { DeviceType } from '@/config/deviceKinds';
import type { DeviceInformation } from '@/config/routes/tradeIn';
import { storageKeys } from '@/config/storageKeys';
import { type Guard, hasFields, isString, parseJson } from '@/services/helpers/json';
import type { NavigatorName } from '@/services/navigation/navigationState';
import { getValue, storeValue } from '@/services/storage/storedValues';

// How far a trade-in has come, for the next start. An absent value is removed; a damaged one reads as absent.

type Stage = Extract<NavigatorName, `TradeIn${string}`>;

const entry = <Value>(
  key: string,
  encode: (value: Value) => string,
  decode: (text: string) => Value | undefined,
) => ({
  set: (value: Value | undefined) => storeValue(key, value === undefined ? null : encode(value)),
  async get() {
    const text = await getValue(key);
    return text ? decode(text) : undefined;
  },
  remove: () => storeValue(key, null),
});

const textEntry = (key: string) => entry<string>(key, String, String);
const numberEntry = (key: string) =>
  entry<number>(key, String, (text) => (Number.isFinite(Number(text)) ? Number(text) : undefined));
const jsonEntry = <Value>(key: string, guard: Guard<Value>) =>
  entry<Value>(key, JSON.stringify, (text) => parseJson(text, guard, undefined));

const isDeviceType = (value: unknown): value is DeviceType =>
  Object.values<unknown>(DeviceType).includes(value);

const navigator = jsonEntry(storageKeys.tradeInNavigator, isString);

const TradeInNavigationParams = {
  deviceType: jsonEntry(storageKeys.tradeInDeviceType, isDeviceType),
  deviceIdentityNumber: textEntry(storageKeys.tradeInIdentityNumber),
  modelIdentifier: textEntry(storageKeys.tradeInModelIdentifier),
  deviceInformation: jsonEntry<DeviceInformation>(
    storageKeys.tradeInDeviceInformation,
    hasFields({ modelIdentifier: isString }),
  ),
  offerNumber: textEntry(storageKeys.tradeInOfferNumber),
  offerTradeInValue: numberEntry(storageKeys.tradeInOfferValue),
  dayToReturn: numberEntry(storageKeys.tradeInDaysToReturn),
};

/** Written last, so that a saved stage always has its parameters. */
export const setDefaultBrelvinNavigator = (stage: Stage) => navigator.set(stage);
export const setDeviceTypeParams = TradeInNavigationParams.deviceType.set;
export const setDeviceIndentityParams = TradeInNavigationParams.deviceIdentityNumber.set;
export const setModelIndentifierParams = TradeInNavigationParams.modelIdentifier.set;
export const setDeviceInformationParams = TradeInNavigationParams.deviceInformation.set;
export const setOfferNumberParams = TradeInNavigationParams.offerNumber.set;
export const setOfferTradeInValueParams = TradeInNavigationParams.offerTradeInValue.set;
export const setDayToReturnParams = TradeInNavigationParams.dayToReturn.set;

export const readProgress = async () => ({
  stage: await navigator.get(),
  deviceType: await TradeInNavigationParams.deviceType.get(),
  deviceIdentityNumber: await TradeInNavigationParams.deviceIdentityNumber.get(),
  modelIdentifier: await TradeInNavigationParams.modelIdentifier.get(),
  deviceInformation: await TradeInNavigationParams.deviceInformation.get(),
  offerNumber: await TradeInNavigationParams.offerNumber.get(),
  offerTradeInValue: await TradeInNavigationParams.offerTradeInValue.get(),
  dayToReturn: await TradeInNavigationParams.dayToReturn.get(),
});

export async function clearNavigationPersistence(): Promise<void> {
  for (const { remove } of Object.values(TradeInNavigationParams)) await remove();
  await setDefaultBrelvinNavigator('TradeIn');
}
