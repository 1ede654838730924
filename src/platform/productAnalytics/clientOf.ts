/*
 * Makes a client class around a given SDK object; its instances hold the SDK's own functions and
 * no state of their own.
 */
import type { ProductAnalytics } from '.';

/** Every client that the app makes speaks to the one SDK. */
export const clientOf = (sdk: ProductAnalytics) =>
  class Mixpanel implements ProductAnalytics {
    /**
     * Copied unbound when a client is made: `this` inside is the client, not `sdk`.
     */
    track = sdk.track;
    setPeopleProperties = sdk.setPeopleProperties;
    registerSuperProperties = sdk.registerSuperProperties;
    identify = sdk.identify;
    getDistinctId = sdk.getDistinctId;
    flush = sdk.flush;
    reset = sdk.reset;
    optOutTracking = sdk.optOutTracking;
    optInTracking = sdk.optInTracking;
    setPushRegistrationId = sdk.setPushRegistrationId;
    addPushDeviceToken = sdk.addPushDeviceToken;
  };
