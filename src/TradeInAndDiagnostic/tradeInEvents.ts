import type { AnalyticsEvent } from '@/services/analytics/events';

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

export const TradeInFlowStepCompletedEvent = (
  flowName: string,
  stepName: string,
  deviceType?: string,
): AnalyticsEvent => ({
  name: 'Trade-in flow step complete',
  extras: {
    'Flow name': flowName,
    'Step name': stepName,
    ...(deviceType && { 'Device type': deviceType }),
  },
});

export const TradeInExternalLinkOpenedEvent = (address: string): AnalyticsEvent => ({
  name: 'External link opened',
  extras: { Which: address },
});
