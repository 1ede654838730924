/*
 * Builds the analytics events for taps on the Quillor card and on a training's link.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

export const QuillorCardTappedEvent = (): AnalyticsEvent => ({ name: 'Quillor card tapped' });

export const QuillorScreenUrlTappedEvent = (url: string, title: string): AnalyticsEvent => ({
  name: 'Quillor screen - URL tapped',
  extras: { url, title },
});
