/*
 * Asks the server about the saved IMEI and folds each outcome into one of three states. A missing
 * number, a failed request and an answer without a value all end as `ERROR`.
 */
import { clientPromise } from '@/services/client/client';
import { ignore } from '@/services/helpers/ignore';
import { getImei } from '@/services/imeiStore';
import { FMIP_QUERY } from './findMy.graphql';

export enum FindMyIphoneStatus {
  /**
   * Is 0 and so falsy: compare the states, don't test them for truth.
   */
  ERROR = 0,
  ENABLED = 1,
  DISABLED = 2,
}

async function askServer(): Promise<boolean | null | undefined> {
  const client = await clientPromise;
  const imei = await getImei();
  if (!imei) return undefined;
  const { data } = await client.query({
    query: FMIP_QUERY,
    variables: { imei },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  return data?.findMyIphone?.fmipEnabled;
}

/** Whether Find My is on for the device whose number was saved last. Never rejects. */
export async function findMyIphoneStatus(): Promise<FindMyIphoneStatus> {
  // Compared with true and false strictly, since null and undefined mean that nothing is known.
  const isEnabled = await askServer().catch(ignore);
  if (isEnabled === true) return FindMyIphoneStatus.ENABLED;
  return isEnabled === false ? FindMyIphoneStatus.DISABLED : FindMyIphoneStatus.ERROR;
}
