export interface CustomerAddress {
  address1: string | null;
  address2: string | null;
  city: string | null;
  state: string | null;
  zip: string | null;
}

export interface CustomerContact {
  address: CustomerAddress;
  lineNumber: string | null;
  email: string;
}

/** A sign-up that is under way; the customer token stands for the customer's record at the gateway. */
export interface CustomerInfoCache extends CustomerContact {
  token: string;
}
