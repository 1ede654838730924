import { randomId } from '../phone/facts';
import { received } from '../phone/received';
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { AnalyticsProperties, ProductAnalytics } from '.';
import { clientOf } from './clientOf';

interface AnalyticsState {
  distinctId: string;
  isOptedOut: boolean;
  superProperties: AnalyticsProperties;
  people: AnalyticsProperties;
  pushToken: string | null;
}

/**
 * Holds only what a reset renews; the opt-out and the push token stay as they are.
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
    flush: () => undefined,
    reset: () => analyticsState.change(newProfile()),
    optOutTracking: () => analyticsState.change({ isOptedOut: true }),
    // An id of undefined keeps the present one, but the people properties are replaced as a whole.
    optInTracking(distinctId: string | undefined, properties: AnalyticsProperties) {
      const before = analyticsState.get();
      analyticsState.change({
        isOptedOut: false,
        distinctId: distinctId ?? before.distinctId,
        people: properties,
      });
    },
    setPushRegistrationId: (pushToken: string) => analyticsState.change({ pushToken }),
    addPushDeviceToken: (pushToken: string) => analyticsState.change({ pushToken }),
  },
  5,
);

const sdk: ProductAnalytics = {
  ...simulated,
  // Tests the opt-out at the moment of the call, so `optOutTracking` must be awaited before it
  // silences anything.
  track(name, properties = {}) {
    const { isOptedOut, distinctId, superProperties } = analyticsState.get();
    if (isOptedOut) return;
    // Spread last, the event's own properties override super properties of the same name.
    received.analytics.push({ name, distinctId, properties: { ...superProperties, ...properties } });
  },
  setPeopleProperties(properties) {
    analyticsState.change({ people: { ...analyticsState.get().people, ...properties } });
  },
  registerSuperProperties(properties) {
    analyticsState.change({ superProperties: { ...analyticsState.get().superProperties, ...properties } });
  },
};

export const Mixpanel = clientOf(sdk);

export const controls = {
  /** Whom the service knows. */
  state: analyticsState.get,
};
