/*
 * Stores the stage of a trade-in and its parameters, each under its own key, so that the flow can
 * be taken up again. The function entry makes the accessors of a key from a pair of functions that
 * turn a value into text and back, and three helpers supply that pair for texts, numbers and JSON.
 * Screens write through one object of setters, parameters first and stage last; a start reads it
 * all back in one go, and the end of a trade-in clears it.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { DeviceInformation } from '@/config/routes/tradeIn';
import { type StorageKey, storageKeys } from '@/config/storageKeys';
import { type Guard, hasFields, isString, parseJson } from '@/services/helpers/json';
import type { NavigatorName } from '@/services/navigation/navigationState';
import { getValue, storeValue } from '@/services/storage/storedValues';

// How far a trade-in has come, for the next start. An absent value is removed; a damaged one reads as absent.

type Stage = Extract<NavigatorName, `TradeIn${string}`>;

/** A value's setter, getter and remover. */
const entry = <Value>(
  key: StorageKey,
  encode: (value: Value) => string,
  decode: (text: string) => Value | undefined,
) =>
  [
    (value: Value | undefined) => storeValue(key, value === undefined ? null : encode(value)),
    async () => {
      const text = await getValue(key);
      // An empty text counts as absent, like null. Without this check a number entry would read it
      // as 0, since Number('') is 0.
      return text ? decode(text) : undefined;
    },
    () => storeValue(key, null),
  ] as const;

const textEntry = (key: StorageKey) => entry<string>(key, String, String);
/**
 * '14' reads as 14 and 'abc' as undefined, because NaN isn't finite. A stored 0 survives, as the
 * text '0' isn't empty.
 */
const numberEntry = (key: StorageKey) =>
  entry<number>(key, String, (text) => (Number.isFinite(Number(text)) ? Number(text) : undefined));
const jsonEntry = <Value>(key: StorageKey, guard: Guard<Value>) =>
  entry<Value>(key, JSON.stringify, (text) => parseJson(text, guard, undefined));

/**
 * Compares with the enum's values at run time, so a stored type that is no longer among them is
 * refused.
 */
const isDeviceType = (value: unknown): value is DeviceType =>
  Object.values<unknown>(DeviceType).includes(value);

/**
 * The guard asks only for a string, so the reader of the stage must cope with a name it doesn't
 * know. The remover isn't taken, because clearing writes a stage instead.
 */
const [setNavigator, getDefaultBrelvinNavigator] = jsonEntry(storageKeys.QB_BRELVIN_NAVIGATOR, isString);
const [setDeviceTypeParams, getDeviceTypeParams, removeDeviceTypeParams] = jsonEntry(
  storageKeys.DEVICE_TYPE_PARAM,
  isDeviceType,
);
const [setDeviceIndentityParams, getDeviceIndentityParams, removeDeviceIndentityParams] = textEntry(
  storageKeys.DEVICE_IDENTITY_PARAM,
);
const [setModelIndentifierParams, getModelIndentifierParams, removeModelIndentifierParams] = textEntry(
  storageKeys.MODEL_IDENTIFIER_PARAM,
);
/**
 * Only modelIdentifier is checked; readers must allow for the other fields being absent.
 */
const [setDeviceInformationParams, getDeviceInformationParams, removeDeviceInformationParams] =
  jsonEntry<DeviceInformation>(storageKeys.DEVICE_INFORMATION, hasFields({ modelIdentifier: isString }));
const [setOfferNumberParams, getOfferNumberParams, removeOfferNumberParams] = textEntry(
  storageKeys.OFFER_NUMBER,
);
const [setOfferTradeInValueParams, getOfferTradeInValueParams, removeOfferTradeInValueParams] = numberEntry(
  storageKeys.OFFER_TRADE_IN_VALUE,
);
const [setDayToReturnParams, getDayToReturnParams, removeDayToReturnParams] = numberEntry(
  storageKeys.DAY_TO_RETURN,
);

export const TradeInNavigationParams = {
  setDeviceTypeParams,
  setDeviceIndentityParams,
  setModelIndentifierParams,
  setDeviceInformationParams,
  setOfferNumberParams,
  setOfferTradeInValueParams,
  setDayToReturnParams,
  /** Written last, so that a saved stage always has its parameters. */
  setDefaultBrelvinNavigator: (stage: Stage) => setNavigator(stage),
};

export const readProgress = async () => ({
  stage: await getDefaultBrelvinNavigator(),
  deviceType: await getDeviceTypeParams(),
  deviceIdentityNumber: await getDeviceIndentityParams(),
  modelIdentifier: await getModelIndentifierParams(),
  deviceInformation: await getDeviceInformationParams(),
  offerNumber: await getOfferNumberParams(),
  offerTradeInValue: await getOfferTradeInValueParams(),
  dayToReturn: await getDayToReturnParams(),
});

/**
 * The steps run one after another, so a rejection stops the rest and reaches the caller;
 * endTradeIn ignores it.
 */
export async function clearNavigationPersistence(): Promise<void> {
  await removeDeviceTypeParams();
  await removeDeviceIndentityParams();
  await removeModelIndentifierParams();
  await removeDeviceInformationParams();
  await removeOfferNumberParams();
  await removeOfferTradeInValueParams();
  await removeDayToReturnParams();
  // The stage is set back to the start and not removed, so the next read gives 'TradeIn'.
  await setNavigator('TradeIn');
}
