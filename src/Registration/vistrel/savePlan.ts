/*
 * Turns a plan into two steps, registering the install and then tying it to the plan, and reduces
 * their outcome to undefined or the name of a failure. A rejection anywhere in that chain ends in
 * the one catch of savePlan.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { storePromise } from '@/services/appStore';
import { getCarrierId } from '@/services/carrier';
import { saveUserIdentification } from '@/services/consent/userIdentification';
import { navigationActions } from '@/services/navigation/navigationState';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { updateInvoiceAndVistrelNumbers } from './updateInvoiceAndVistrelNumbers';

/** Where a customer's plan was sold. */
export type Region = 'AU' | 'NZ';

export interface Plan {
  region: Region;
  vistrelNumber: string;
  invoiceNumber: string;
}

export type PlanFailure = 'planNotFound' | 'serverError';

/** Registers the phone, once, and ties it to the plan; then the diagnostics take over. Answers what went wrong. */
export async function savePlan(plan: Plan): Promise<PlanFailure | undefined> {
  try {
    // The && keeps the order: without a registered install no plan is sent. A plain false from
    // either step becomes 'serverError'; only a thrown error can become 'planNotFound'.
    return (await isInstallRegistered()) && (await tieToPlan(plan)) ? undefined : 'serverError';
  } catch (error) {
    return isPlanUnknown(error) ? 'planNotFound' : 'serverError';
  }
}

async function isInstallRegistered(): Promise<boolean> {
  const store = await storePromise;
  // A store that already says registered short-circuits, so a retry after a failed plan doesn't
  // register again.
  return store.getState().registration.registered || registerNewAppInstall(null, await getCarrierId());
}

async function tieToPlan({ region, vistrelNumber, invoiceNumber }: Plan): Promise<boolean> {
  // Region NZ and number 011122273280 go out as NZ-011122273280, with the region in its own field
  // as well.
  const { success } = await updateInvoiceAndVistrelNumbers({
    invoiceNumber,
    vistrelNumber: `${region}-${vistrelNumber}`,
    region,
  });
  // The flag may also be null or undefined; both count as a failure.
  if (!success) return false;
  await saveUserIdentification({ countryCode: region });
  // Comes last: if storing the region throws, the user stays on the form.
  (await storePromise).dispatch(navigationActions.serviceRepairDiagnostic({}));
  return true;
}

/**
 * One matching code among several errors is enough, and an error without extensions just doesn't
 * match.
 */
const isPlanUnknown = (error: unknown): boolean =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(({ extensions }) => extensions?.code === 'policy_not_found');
