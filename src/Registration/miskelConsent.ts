/*
 * Reads the stored paperless date, level and answer, sends them with the mobile number in one
 * GraphQL mutation and reports whether they were accepted. A switched-off feature or a missing
 * value ends it before the client is awaited.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { clientPromise } from '@/services/client/client';
import { ignore } from '@/services/helpers/ignore';
import { MiskelEconsentPersistance as persistance } from './miskelEconsentPersistance';
import { MISKEL_CONSENT } from './paperless/paperless.graphql';

/** Hands the stored choice to the gateway. False when there is none. */
export async function miskelConsent(mobileNumber: string): Promise<false | { success: boolean }> {
  if (!whiteLabelConfiguration.isElectronicConsentEnabled) return false;
  const [date, level, consented] = await Promise.all([
    persistance.getMiseklEconsentDate(),
    persistance.getMiseklEconsentLevel(),
    persistance.getMiseklEconsented(),
  ]);
  // A stored 'No' is a non-empty string and passes this check, so a refusal is sent just as an
  // agreement is.
  if (!date || !level || !consented) return false;

  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: MISKEL_CONSENT,
    variables: { input: { params: { date, level, mobileNumber, consented } } },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  // A reply without data or without the flag counts as a failure, which leaves the choice marked
  // as unsent.
  const success = data?.submitConsent?.success ?? false;
  // Sending it twice does no harm.
  if (success) await persistance.markSent(date).catch(ignore);
  return { success };
}
