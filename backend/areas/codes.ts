/*
 * Proves that a customer can be reached before signing up. `mfaContactInfo` shows in masked form
 * where a code can go, the send mutations note who waits for one, and `checkMfaVerificationCode`
 * trades the code for a customer token. The notes are in a set that belongs to one `makeCodes`
 * call, so sending and checking must go through the same resolvers.
 */
import type { Resolvers } from '../core/context.ts';
import type { Contact } from '../core/customers.ts';
import { readCustomerToken, signCustomerToken } from '../core/customerTokens.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { repeatable } from '../core/repeatable.ts';
import { codes, emailCaseOf } from '../core/testValues.ts';

const locked = () =>
  refusal('email_verification_locked_message', 'Too many attempts. Please try again in 30 minutes.');

const maskedEmail = (email: string) => email.replace(/^(.).*@/, '$1•••••@');
const maskedNumber = (lineNumber: string) => `(•••) •••-${lineNumber.slice(-4)}`;

/**
 * Sending and checking must come to the same key, so case, outer spaces and punctuation don't
 * count: (202) 555-0100 equals 202-555-0100. A contact sent with both address and number isn't
 * found by one of them alone.
 */
const keyOf = ({ email, lineNumber }: Contact) =>
  `${email?.trim().toLowerCase() ?? ''} ${lineNumber?.replace(/\D/g, '') ?? ''}`;

/** One-time codes. They are never really sent: `codes` lists the ones that mean something. */
export function makeCodes(): Resolvers {
  const waiting = new Set<string>();

  function send(contact: Contact) {
    if (!contact.email && !contact.lineNumber) throw badInput('Nobody to send a code to.');
    const emailCase = emailCaseOf(contact.email);
    if (emailCase === 'locked') throw locked();
    if (emailCase === 'unsent') return { success: false };
    // Asking again leaves a single entry, so one successful check uses up all requests for the
    // same contact.
    waiting.add(keyOf(contact));
    return { success: true };
  }

  return {
    Query: {
      mfaContactInfo(_, { input: { contactInfo, appBrandingKey } }, { accounts, customers }) {
        const customer = customers.find(contactInfo);
        if (!customer) {
          const kind = contactInfo.email ? 'email' : 'phone number';
          throw refusal('contact_unknown', `This ${kind} does not match our records`);
        }
        // The address on the customer's record is checked, also when the customer was found by
        // number.
        if (accounts.findByEmail(appBrandingKey, customer.email)) {
          throw refusal('email_taken', 'This email has already been taken');
        }
        return { email: maskedEmail(customer.email), lineNumber: maskedNumber(customer.lineNumber) };
      },
    },
    Mutation: {
      sendMfaCode(_, { input: { mfaInput } }, { tokens }) {
        if (mfaInput.customerToken) readCustomerToken(mfaInput.customerToken, tokens);
        return send(mfaInput.contactInfo);
      },
      sendMfaEmailVerificationCode: (_, { input: { email } }) => send({ email }),
      checkMfaVerificationCode: repeatable((_, { input }, { tokens, customers }) => {
        const { code, contactInfo, customerToken: known } = input;
        if (known) readCustomerToken(known, tokens);
        // These test codes answer before the set is looked at, so they work without a code having
        // been sent and leave the contact waiting.
        if (code === codes.locked) throw locked();
        if (code === codes.expired)
          throw refusal('code_expired', 'This code has expired. Please ask for a new one.');
        if (code === codes.rejected) return { success: false };
        const isRight = [codes.right, codes.withoutToken, codes.withExpiredToken].includes(code);
        const customer = customers.find(contactInfo);
        // `delete` must stay last: a wrong code or an unknown customer then leaves the contact
        // waiting for another try, while a right code uses it up. It returns false if no code was
        // asked for.
        if (!isRight || !customer || !waiting.delete(keyOf(contactInfo))) {
          throw refusal('code_invalid', 'This code is not right. Please try again.');
        }
        if (code === codes.withoutToken) return { success: true };
        const customerToken = signCustomerToken(customer, tokens, code === codes.withExpiredToken);
        return { success: true, customerToken };
      }),
    },
  };
}
