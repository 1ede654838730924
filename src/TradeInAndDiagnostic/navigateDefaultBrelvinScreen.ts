/*
 * Turns saved trade-in progress into the screen to open: the summary, the offer, or the start when
 * a needed value is missing or nothing could be read.
 */
import { ignore } from '@/services/helpers/ignore';
import { readProgress } from './tradeIn/progress';
import { openOffer, openStart, openSummary } from './tradeIn/stages';

/** Reopens the stage at which the user left off. It clears nothing: what can't be read now may be an open offer. */
export async function navigateDefaultBrelvinScreen(): Promise<void> {
  const saved = await readProgress().catch(ignore);
  if (!saved) return openStart();
  const { stage, deviceType, deviceIdentityNumber, modelIdentifier, deviceInformation, ...offer } = saved;

  if (stage === 'TradeInDeviceSummary' && deviceType && deviceIdentityNumber && modelIdentifier) {
    // A failed import or preparation is swallowed, so the summary opens either way, but not before
    // this has settled.
    await import('./tradeIn/assessment/prepareTests')
      .then(({ prepareTests }) => prepareTests())
      .catch(ignore);
    return openSummary({ deviceType, deviceIdentityNumber, modelIdentifier, deviceInformation });
  }
  const { offerNumber, offerTradeInValue, dayToReturn } = offer;
  // Compared with `undefined` because an offer of 0 is valid, and a plain truth test would send it
  // to the start.
  if (stage === 'TradeInOffer' && offerNumber && offerTradeInValue !== undefined && offerTradeInValue >= 0) {
    return openOffer({
      deviceType,
      deviceInformation,
      offerNumber,
      offerTradeInValue,
      deviceIdentityNumber,
      dayToReturn,
    });
  }
  return openStart();
}
