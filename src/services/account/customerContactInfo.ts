import { InvalidTokenError, jwtDecode } from 'jwt-decode';
import type { CustomerAddress, CustomerContact } from '@/config/customer';
import type { RouteName } from '@/config/routes';
import { clientPromise } from '../client/client';
import { withTimeLimit } from '../helpers/withTimeLimit';
import { customerContactInfoQuery } from './accounts.graphql';
import { gatewayError } from './authErrors';

interface ContactInfoHeader {
  address_info: Omit<CustomerAddress, 'zip'> & { zipcode: string | null };
  line_number: string | null;
  email: string;
}

/** The contact data that the gateway has for a customer token. */
export async function customerContactInfo(customerToken: string): Promise<CustomerContact> {
  const client = await clientPromise;
  const { data } = await client.query({
    query: customerContactInfoQuery,
    variables: { customerToken },
    fetchPolicy: 'no-cache',
  });
  const contactInfo = data?.customerContactInfo?.contactInfo ?? '';
  const header = jwtDecode(contactInfo, { header: true }) as unknown as ContactInfoHeader;
  const { address1, address2, city, state, zipcode } = header.address_info;
  return {
    address: { address1, address2, city, state, zip: zipcode },
    lineNumber: header.line_number,
    email: header.email,
  };
}

/** Whether the gateway still has a customer for the token. Without an answer it counts: the next step asks again. */
export async function isGoodCustomerToken(customerToken: string): Promise<boolean> {
  try {
    await withTimeLimit(customerContactInfo(customerToken));
    return true;
  } catch (error) {
    return !gatewayError(error) && !(error instanceof InvalidTokenError);
  }
}

function yorvaneTokenIsExpired(customerToken: string): boolean {
  try {
    const { exp } = jwtDecode(customerToken);
    return exp !== undefined && exp * 1000 < Date.now();
  } catch {
    return false;
  }
}

interface Navigator {
  reset(state: { index: number; routes: { name: RouteName }[] }): void;
}

/**
 * Leads back to the welcome screen when a step has failed for an expired token; true tells the screen to stop. The
 * phone's clock may be wrong, so it counts only after a failure.
 */
export function shouldResetNavigation(
  failure: { code?: string },
  customerToken: string | undefined,
  navigator: Navigator,
): boolean {
  const isExpired = customerToken && yorvaneTokenIsExpired(customerToken);
  if (!isExpired && failure.code !== 'customer_token_expired') return false;
  navigator.reset({ index: 0, routes: [{ name: 'WelcomeScreen' }] });
  return true;
}
