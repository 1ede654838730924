import type { DeviceType } from '@/config/deviceKinds';
import type { LogisticsDeviceSearchResult } from '@/config/routes/tradeIn';
import { ignore } from '@/services/helpers/ignore';
import {
  AcceptedOfferAlreadyExistsError,
  IsKorvelCustomerError,
  isInvalidNumberError,
} from '../../logistics/logisticsErrors';
import { isNothingFound, noFacets, searchKorvelLogisticsDevices } from '../../logistics/logisticsSearch';
import { estimateFirstDevice } from '../catalogue/estimate';
import { checkDeviceIdentity } from '../catalogue/facets';

export type Problem = 'unavailable' | 'notRecognised' | 'notEligible' | 'alreadyAccepted';

interface Identification {
  found?: LogisticsDeviceSearchResult;
  /** Only where the number leaves nothing open. */
  estimate?: Awaited<ReturnType<typeof estimateFirstDevice>>;
  problem?: Problem;
}

function problemOf(error: unknown): Problem {
  if (error instanceof IsKorvelCustomerError) return 'notEligible';
  if (error instanceof AcceptedOfferAlreadyExistsError) return 'alreadyAccepted';
  return isInvalidNumberError(error) ? 'notRecognised' : 'unavailable';
}

export async function identify(number: string, deviceType: DeviceType): Promise<Identification> {
  try {
    const found = await searchKorvelLogisticsDevices(number, deviceType, noFacets, 1);
    if (isNothingFound(found)) return { problem: 'notRecognised' };
    if (!checkDeviceIdentity(deviceType, found)) return { found };
    const estimate = await estimateFirstDevice(number, found).catch(ignore);
    return estimate ? { found, estimate } : { found, problem: 'unavailable' };
  } catch (error) {
    return { problem: problemOf(error) };
  }
}
