import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing } from '../native/unavailable';
import { nativeName } from './available';
import { clientOf } from './clientOf';

export type AnalyticsProperties = Record<string, unknown>;

/** The product-analytics SDK; its project token is the native build's. */
export interface ProductAnalytics {
  track(name: string, properties?: AnalyticsProperties): void;
  /** Sets people properties of the current profile. */
  setPeopleProperties(properties: AnalyticsProperties): void;
  /** Sets properties that go along with every event. */
  registerSuperProperties(properties: AnalyticsProperties): void;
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

const sdk: ProductAnalytics = nativeModule<ProductAnalytics>(nativeName) ?? {
  track: doesNothing,
  setPeopleProperties: doesNothing,
  registerSuperProperties: doesNothing,
  identify: doesNothing,
  getDistinctId: answers(undefined),
  flush: doesNothing,
  reset: doesNothing,
  optOutTracking: doesNothing,
  optInTracking: doesNothing,
  setPushRegistrationId: doesNothing,
  addPushDeviceToken: doesNothing,
};

export const Mixpanel = clientOf(sdk);
export type Mixpanel = ProductAnalytics;
