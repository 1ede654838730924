/*
 * Provides the analytics client: the native module where there is one, otherwise a simulation that
 * keeps its profile in `analyticsState` and puts tracked events in `received.analytics`. The
 * simulation's promise-returning methods go through `standIn` and take effect later, while `track`
 * and the two property setters act at once. All `Mixpanel` instances use the one `sdk` object, so
 * they share identity, properties and opt-out.
 */
import { randomId } from './phone/facts';
import { nativeModule } from './phone/nativeModule';
import { received } from './phone/received';
import { remember } from './phone/remember';
import { standIn } from './phone/standIn';

export type AnalyticsProperties = Record<string, unknown>;

/** The product-analytics SDK; its project token is the native build's. */
export interface ProductAnalytics {
  track(name: string, properties?: AnalyticsProperties): void;
  /** Sets people properties of the current profile. */
  setPeopleProperties(properties: AnalyticsProperties): void;
  /** Sets properties that go along with every event. */
  registerSuperProperties(properties: AnalyticsProperties): void;
  /**
   * Await this before tracking: in the simulation, an event tracked earlier still carries the old
   * id.
   */
  identify(distinctId: string): Promise<void>;
  getDistinctId(): Promise<string | undefined>;
  /** Sends the queued events. */
  flush(): Promise<void>;
  /** Forgets the identity and the super properties. */
  reset(): Promise<void>;
  optOutTracking(): Promise<void>;
  optInTracking(distinctId: string | undefined, properties: AnalyticsProperties): Promise<void>;
  /** Android's messaging token. */
  setPushRegistrationId(token: string): Promise<void>;
  /** The iPhone's APNs token. */
  addPushDeviceToken(token: string): Promise<void>;
}

interface AnalyticsState {
  distinctId: string;
  isOptedOut: boolean;
  superProperties: AnalyticsProperties;
  people: AnalyticsProperties;
  pushToken: string | null;
}

/**
 * Leaves out the opt-out and the push token, so a reset doesn't touch either.
 */
const newProfile = () => ({ distinctId: randomId(), superProperties: {}, people: {} });

export const analyticsState = remember<AnalyticsState>('analytics', () => ({
  ...newProfile(),
  isOptedOut: false,
  pushToken: null,
}));

const simulated = standIn(
  'Mixpanel',
  {
    identify: (distinctId: string) => analyticsState.change({ distinctId }),
    getDistinctId: (): string | undefined => analyticsState.get().distinctId,
    // Nothing waits to be sent, since `track` delivers each event directly.
    flush: () => undefined,
    reset: () => analyticsState.change(newProfile()),
    optOutTracking: () => analyticsState.change({ isOptedOut: true }),
    // Replaces the people properties, where `setPeopleProperties` merges into them. Without an id
    // the present one stays.
    optInTracking(distinctId: string | undefined, properties: AnalyticsProperties) {
      const before = analyticsState.get();
      analyticsState.change({
        isOptedOut: false,
        distinctId: distinctId ?? before.distinctId,
        people: properties,
      });
    },
    // Both kinds of token share one field, so the last one set is the one that counts.
    setPushRegistrationId: (pushToken: string) => analyticsState.change({ pushToken }),
    addPushDeviceToken: (pushToken: string) => analyticsState.change({ pushToken }),
  },
  5,
);

const sdk: ProductAnalytics = nativeModule<ProductAnalytics>('RNProductAnalytics') ?? {
  ...simulated,
  track(name, properties = {}) {
    const { isOptedOut, distinctId, superProperties } = analyticsState.get();
    // An event tracked while opted out is dropped, not kept for a later opt-in.
    if (isOptedOut) return;
    // The event's own properties win: with `{ plan: 'a' }` registered, tracking `{ plan: 'b' }`
    // gives `b`.
    received.analytics.push({ name, distinctId, properties: { ...superProperties, ...properties } });
  },
  setPeopleProperties(properties) {
    analyticsState.change({ people: { ...analyticsState.get().people, ...properties } });
  },
  registerSuperProperties(properties) {
    analyticsState.change({ superProperties: { ...analyticsState.get().superProperties, ...properties } });
  },
};

export class Mixpanel implements ProductAnalytics {
  /**
   * The methods are copied without binding, so `this` inside them is the client and not `sdk`.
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
}
