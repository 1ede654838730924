import { RNIntercom } from '@/platform/chat';
import { consentsNeededForGDPR, getUserAnalyticsConsent } from '../consent/consents';
import { ignore } from '../helpers/ignore';
import type { AnalyticsEvent } from './events';
import { getProperties } from './profile';
import { AnalyticsTrackerBase } from './tracker';

/** Tells the chat service of the few events that name it, for those who answer the user there. */
export class IntercomAnalyticsTracker extends AnalyticsTrackerBase {
  private trackingEnabled = false;
  private consentRead?: Promise<void>;

  trackEvent(event: AnalyticsEvent): void {
    this.logEvent(event).catch(ignore);
  }

  private async logEvent({ name, extras = {} }: AnalyticsEvent): Promise<void> {
    await this.initializeIfNeeded();
    // The user may have withdrawn the consent since it was read.
    if (!this.trackingEnabled || (await getUserAnalyticsConsent())?.isOn === false) return;
    await RNIntercom.logEvent(name, metadata(extras));
  }

  /** Reads the user's consent, once for as long as the app runs. */
  initializeIfNeeded(): Promise<void> {
    this.consentRead ??= this.readConsent();
    return this.consentRead;
  }

  private async readConsent(): Promise<void> {
    this.trackingEnabled =
      !(await consentsNeededForGDPR()) && (await getUserAnalyticsConsent())?.isOn !== false;
  }

  async updateProperties(): Promise<void> {
    const { email, phone, properties } = await getProperties();
    const attributes = Object.entries(properties).map(([name, value]) => [
      name,
      Array.isArray(value) ? JSON.stringify(value) : value,
    ]);
    const user = { ...(email && { email }), phone, custom_attributes: Object.fromEntries(attributes) };
    await RNIntercom.updateUser(user).catch(ignore);
  }

  async optOutTracking(): Promise<void> {
    this.trackingEnabled = false;
  }

  async optInTracking(): Promise<void> {
    this.trackingEnabled = true;
  }

  optInTrackingWithSameDistinctID = (): Promise<void> => this.optInTracking();

  async identify(): Promise<void> {}
}

/** The chat service takes plain values only; records and lists go as their JSON text. */
function metadata(extras: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(extras)
      .filter(([, value]) => value !== undefined && typeof value !== 'function')
      .map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : value]),
  );
}

export const intercomAnalyticsTracker = new IntercomAnalyticsTracker();
