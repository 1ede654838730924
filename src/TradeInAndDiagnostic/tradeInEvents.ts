import type { AnalyticsEvent } from '../services/analytics/events';

export const TradeInFlowStartedEvent = (
  flowName: string,
  deviceType?: string,
  retake?: string,
): AnalyticsEvent => ({
  name: 'Trade-in flow started',
  extras: {
    'Flow name': flowName,
    ...(deviceType && { 'Device type': deviceType }),
    ...(retake && { Retake: retake }),
  },
});
