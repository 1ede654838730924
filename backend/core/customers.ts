import { type Address, anybody, type Customer, customers as seeded } from '../seed.ts';
import { emailCaseOf, endingOf, unknownLineEnding } from './testValues.ts';

export interface Contact {
  email?: string | null;
  lineNumber?: string | null;
}

/** A phone number of its own for every e-mail address, clear of the endings that mean something. */
function lineNumberFor(email: string): string {
  const sum = [...email.toLowerCase()].reduce(
    (total, letter) => (total * 31 + letter.charCodeAt(0)) % 8000,
    7,
  );
  return `202555${2000 + sum}`;
}

export type Customers = ReturnType<typeof makeCustomers>;

/** The policy administration's records. */
export function makeCustomers() {
  const addresses = new Map<string, Address>();

  return {
    /** The customer behind an e-mail address or a phone number, or null where the records hold none. */
    find(contact: Contact): Customer | null {
      const email = contact.email?.trim() ?? '';
      const ending = endingOf(contact.lineNumber ?? '');
      if (email ? emailCaseOf(email) === 'unknown' : !ending || ending === unknownLineEnding) return null;
      const known =
        seeded.find((customer) => customer.email === email.toLowerCase()) ??
        seeded.find((customer) => endingOf(customer.lineNumber) === ending);
      const found = {
        ...(known ?? anybody),
        email: email || known?.email || `member${ending}@example.com`,
        lineNumber: contact.lineNumber || known?.lineNumber || lineNumberFor(email),
      };
      return { ...found, address: addresses.get(found.email.toLowerCase()) ?? found.address };
    },
    saveAddress(email: string, address: Address) {
      addresses.set(email.trim().toLowerCase(), address);
    },
  };
}
