/*
 * Finds the address of the coverage documents in the background, and shortens an address to the
 * host name that a link can show.
 */
import { DEFAULT_COVERAGE_DOCUMENTS_URL } from '@/config/environment';
import { getCarrier } from '@/services/carrier';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { decorateClaimsUrl } from '@/services/protection/decorateClaimsUrl';
import { isWebAddress } from '@/ui/web/pageMessage';

/** The site on which the carrier keeps the coverage documents; empty until it is known. */
export function useDocumentsAddress(): string {
  const [address] = useAnswer(findAddress, '');
  return address;
}

async function findAddress(): Promise<string> {
  // Neither step can make the search fail: without a carrier the default address serves, and an
  // address that cannot be decorated is used as it came.
  const own = (await getCarrier().catch(ignore))?.coverageDocumentUrl;
  return isWebAddress(own) ? decorateClaimsUrl(own).catch(() => own) : DEFAULT_COVERAGE_DOCUMENTS_URL;
}

export const getHostName = (address: string): string =>
  isWebAddress(address) ? new URL(address).hostname.replace('www.', '') : '';
