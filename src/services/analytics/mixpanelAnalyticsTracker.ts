import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAndroid } from '@/platform/operatingSystem';
import { type AnalyticsProperties, Mixpanel, type ProductAnalytics } from '@/platform/productAnalytics';
import { isProductAnalyticsAvailable } from '@/platform/productAnalytics/available';
import { consentsNeededForGDPR } from '../consent/consents';
import { getPushTokens } from '../pushTokens';
import { getValue, storeValue } from '../storage/storedValues';
import type { AnalyticsEvent } from './events';
import { getProperties } from './profile';
import { AnalyticsTrackerBase } from './tracker';

const distinctIdKey = storageKeys.mixpanelDistinctId;

/** Receives every event of the app, and owns the identity under which the install is known to analytics. */
export class MixpanelAnalyticsTracker extends AnalyticsTrackerBase {
  private readonly instance: ProductAnalytics = new Mixpanel();

  /** Tracking stays off while consents are missing. */
  async initializeIfNeeded(): Promise<void> {
    if (await consentsNeededForGDPR()) await this.optOutTracking();
    else await this.addPushDeviceToken();
  }

  trackEvent({ name, extras }: AnalyticsEvent): void {
    try {
      this.instance.track(name, { ...extras });
    } catch {
      // An event that can't be sent is lost.
    }
  }

  async updateProperties(): Promise<void> {
    const { properties, userId } = await profile();
    this.instance.setPeopleProperties(properties);
    this.instance.registerSuperProperties(properties);
    await this.identify(userId);
  }

  /** A tenant that asks for consent may get it again, so the identity is kept; else the SDK starts anew. */
  async optOutTracking(): Promise<void> {
    try {
      if (!whiteLabelConfiguration.gdprConfiguration.enabled) return await this.instance.reset();
      await this.instance.flush();
      await this.getDistinctId();
      await this.instance.optOutTracking();
    } catch {
      // The SDK settles it at the next start.
    }
  }

  optInTracking = (): Promise<void> => this.optIn(async () => undefined);

  optInTrackingWithSameDistinctID = (): Promise<void> =>
    this.optIn(async () => (await getValue(distinctIdKey)) || undefined);

  private async optIn(getDistinctId: () => Promise<string | undefined>): Promise<void> {
    if (await consentsNeededForGDPR()) return;
    const { properties } = await profile();
    await this.instance.optInTracking(await getDistinctId(), properties);
    await this.addPushDeviceToken();
  }

  async identify(id?: string): Promise<void> {
    if (!isProductAnalyticsAvailable()) return;
    const distinctId = id || (await this.getDistinctId());
    if (distinctId) await this.instance.identify(distinctId);
    else console.error('Mixpanel did not generate distinct id to use during identify');
  }

  /** The install's identity at the analytics service; the gateway is told it as `analyticsId`. */
  async getDistinctId(): Promise<string | undefined> {
    const stored = await getValue(distinctIdKey);
    if (stored) return stored;
    const distinctId = await this.instance.getDistinctId();
    await storeValue(distinctIdKey, distinctId);
    return distinctId;
  }

  async addPushDeviceToken(): Promise<void> {
    try {
      const { fcmId, apnsId } = await getPushTokens();
      if (isAndroid && fcmId) await this.instance.setPushRegistrationId(fcmId);
      if (!isAndroid && apnsId) await this.instance.addPushDeviceToken(apnsId);
    } catch {
      // The next token or start tries again.
    }
  }
}

async function profile(): Promise<{ properties: AnalyticsProperties; userId?: string }> {
  const { properties, email, userId } = await getProperties();
  return { properties: email ? { ...properties, $email: email } : properties, userId };
}

export const mixpanelAnalyticsTracker = new MixpanelAnalyticsTracker();
