import type { Customer } from '../seed.ts';
import { refusal } from './refusals.ts';
import { goodClaims, type Tokens } from './tokens.ts';

type Holder = Pick<Customer, 'email' | 'lineNumber' | 'address'>;

const minutes = 60;

/** Proof of a right one-time code: it stands for the customer's record until the sign-up is done. */
export const signCustomerToken = (
  { email, lineNumber, address }: Holder,
  tokens: Tokens,
  isExpired: boolean,
) =>
  tokens.sign({ realm: 'customer', holder: { email, lineNumber, address } }, isExpired ? -1 : 30 * minutes);

export function readCustomerToken(token: string, tokens: Tokens, leewayInSeconds = 0): Holder {
  const claims = goodClaims<{ realm: string; holder: Holder }>(tokens, 'customer', token, leewayInSeconds);
  if (!claims) {
    throw refusal('customer_token_expired', 'Your sign-up has expired. Please start again.');
  }
  return claims.holder;
}

/** The app reads the contact data from the header. */
export function signContactInfo({ email, lineNumber, address }: Holder, tokens: Tokens): string {
  const { zip, ...rest } = address;
  const header = { address_info: { ...rest, zipcode: zip }, line_number: lineNumber, email };
  return tokens.sign({ realm: 'contactInfo' }, 30 * minutes, header);
}
