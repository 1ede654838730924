/*
 * Turns a typed number into what is known of the device: the search result, an estimate where
 * nothing is left to ask, or a problem to show. The search runs first, and the estimate is only
 * tried once the result passes the identity check. Failures come back as a problem in the result
 * rather than as a rejection.
 */
import type { DeviceType } from '@/config/deviceKinds';
import type { LogisticsDeviceSearchResult } from '@/config/routes/tradeIn';
import { isConnectionFailure } from '@/services/account/authErrors';
import {
  AcceptedOfferAlreadyExistsError,
  IsKorvelCustomerError,
  isInvalidNumberError,
} from '../../logistics/logisticsErrors';
import { isNothingFound, noFacets, searchKorvelLogisticsDevices } from '../../logistics/logisticsSearch';
import { estimateFirstDevice } from '../catalogue/estimate';
import { checkDeviceIdentity } from '../catalogue/facets';

export type Problem = 'noConnection' | 'unavailable' | 'notRecognised' | 'notEligible' | 'alreadyAccepted';

/**
 * A result with neither estimate nor problem means the device was found but details are still
 * open.
 */
interface Identification {
  found?: LogisticsDeviceSearchResult;
  /** Only where the number leaves nothing open. */
  estimate?: Awaited<ReturnType<typeof estimateFirstDevice>>;
  problem?: Problem;
}

function problemOf(error: unknown): Problem {
  if (isConnectionFailure(error)) return 'noConnection';
  if (error instanceof IsKorvelCustomerError) return 'notEligible';
  if (error instanceof AcceptedOfferAlreadyExistsError) return 'alreadyAccepted';
  return isInvalidNumberError(error) ? 'notRecognised' : 'unavailable';
}

export async function identify(number: string, deviceType: DeviceType): Promise<Identification> {
  try {
    const found = await searchKorvelLogisticsDevices(number, deviceType, noFacets, 1);
    if (isNothingFound(found)) return { problem: 'notRecognised' };
    if (!checkDeviceIdentity(deviceType, found)) return { found };
    // A lost connection is thrown on to the outer catch and gives 'noConnection' without the
    // search result. Other failures end as undefined, so the device is still returned, marked
    // 'unavailable'.
    const estimate = await estimateFirstDevice(number, found).catch((error) => {
      if (isConnectionFailure(error)) throw error;
    });
    return estimate ? { found, estimate } : { found, problem: 'unavailable' };
  } catch (error) {
    return { problem: problemOf(error) };
  }
}
