// What the servers know when they start. `README.md` tells how to reach each case from the app.

export interface Address {
  /**
   * Null in the seeds only when the whole address is, as in `noAddress`.
   */
  address1: string | null;
  /**
   * Null by itself for a home without a flat or suite, so it doesn't tell whether the rest of the
   * address is there.
   */
  address2: string | null;
  city: string | null;
  /**
   * Two capital letters in the seeds, such as "NH".
   */
  state: string | null;
  /**
   * Text, because a number would lose the leading zero of "03801" and couldn't hold the longer
   * form "12207-1104".
   */
  zip: string | null;
}

/**
 * Times are counted in days from now instead of being written as dates, so the seeds don't go
 * stale: an `updatedDaysAgo` of 1 means yesterday on whatever day the servers run.
 */
export interface Claim {
  /**
   * Digits kept as text, different for each seeded claim.
   */
  incidentId: string;
  /**
   * Free text whose case varies: the seeds hold "open", "Closed" and "closed". An exact comparison
   * with "closed" would miss incident 5518830.
   */
  status: string;
  statusMessage: string;
  /**
   * Counts backwards, so larger is older: the seeded claims run 1, 5, 40, newest first.
   */
  updatedDaysAgo: number;
  /**
   * Counts forwards, unlike `updatedDaysAgo`: 2 is the day after tomorrow. The two closed claims
   * leave it out, along with the timeslot and the provider.
   */
  appointmentInDays?: number;
  /**
   * Ready text with both ends of the slot, such as "8 AM - 12 PM", and no day, which comes from
   * `appointmentInDays`.
   */
  appointmentTimeslot?: string;
  /**
   * Once a provider is named, both parts are required. Its address is one line of text, not an
   * `Address`.
   */
  serviceProvider?: { address: string; phoneNumber: string };
  additionalDetails: string;
}

/**
 * Policy, contract number and claims vary independently in the seeds, so none of them can be
 * inferred from another.
 */
export interface Customer {
  name: string;
  /**
   * The same email in `accounts` marks this customer's account. Some customers have no account
   * there, and some accounts have no customer here.
   */
  email: string;
  /**
   * Ten digits without country code or punctuation. `earlierInstall` carries the number of the
   * first customer.
   */
  lineNumber: string;
  /**
   * Required even when nothing is known: such a customer gets `noAddress`, so `address.city` can
   * be read without checking `address` first.
   */
  address: Address;
  /**
   * Null is a known customer without a policy. That differs from a contact who isn't listed, who
   * falls to `anybody` and so has the standard policy.
   */
  policy: 'StandardPolicy' | 'PrPolicy' | null;
  /**
   * Null doesn't mean that there is no policy: two seeded customers have `StandardPolicy` and no
   * number.
   */
  contractNumber: string | null;
  claims: Claim[];
}

/**
 * Has no password field, because the seeded accounts share `seedPassword`.
 */
export interface SeedAccount {
  email: string;
  /**
   * False for one seeded account, whose customer also has no policy.
   */
  verified: boolean;
  whitelisted: boolean;
  legacyIntercomIdentifier?: string;
}

/**
 * One object shared by four customers, `anybody` and the first entry of `addresses`. Changing a
 * field in place would change it for all of them, so copy it before altering it.
 */
const home: Address = {
  address1: '12 Harbour Lane',
  address2: 'Apt 4',
  city: 'Portsmouth',
  state: 'NH',
  zip: '03801',
};
/**
 * Keeps the full shape with each field null, where a missing object would break the type of
 * `Customer.address`.
 */
const noAddress: Address = { address1: null, address2: null, city: null, state: null, zip: null };

const provider = { address: '48 Mill Street, Portsmouth, NH 03801', phoneNumber: '+1 603 555 0142' };

/** The people that the policy administration knows. Any other contact belongs to `anybody`. */
export const customers: Customer[] = [
  {
    name: 'Ben Ortega',
    email: 'ben@example.com',
    lineNumber: '2025550102',
    address: home,
    policy: 'StandardPolicy',
    contractNumber: null,
    claims: [],
  },
  {
    name: 'Cora Lindqvist',
    email: 'cora@example.com',
    lineNumber: '2025550103',
    address: home,
    policy: 'StandardPolicy',
    contractNumber: 'QB-204418',
    claims: [],
  },
  {
    name: 'Dan Whitlock',
    email: 'dan@example.com',
    lineNumber: '2025550104',
    address: home,
    policy: null,
    contractNumber: null,
    claims: [],
  },
  {
    name: 'Hana Okafor',
    email: 'hana@example.com',
    lineNumber: '2025550105',
    address: home,
    policy: 'PrPolicy',
    contractNumber: 'QH-771203',
    claims: [
      {
        incidentId: '5520417',
        status: 'open',
        statusMessage: 'A technician has been assigned.',
        updatedDaysAgo: 1,
        appointmentInDays: 2,
        appointmentTimeslot: '8 AM - 12 PM',
        serviceProvider: provider,
        additionalDetails: 'Television, no picture',
      },
      {
        incidentId: '5518830',
        status: 'Closed',
        statusMessage: 'Your laptop has been repaired and is on its way back to you.',
        updatedDaysAgo: 5,
        additionalDetails: 'Laptop, broken hinge',
      },
      {
        incidentId: '5497002',
        status: 'closed',
        statusMessage: 'Your router has been replaced.',
        updatedDaysAgo: 40,
        additionalDetails: 'Router, no power',
      },
    ],
  },
  {
    name: 'Noor Haddad',
    email: 'noaddress@example.com',
    lineNumber: '2025550106',
    address: noAddress,
    policy: 'StandardPolicy',
    contractNumber: null,
    claims: [],
  },
];

/** The customer behind every contact that `customers` doesn't name. */
export const anybody: Omit<Customer, 'email' | 'lineNumber'> = {
  name: 'Alex Moreau',
  address: home,
  policy: 'StandardPolicy',
  contractNumber: 'QB-300147',
  claims: [],
};

/** The password of every seeded account. */
export const seedPassword = 'Rainy-Day7!';

/** Accounts that exist with every carrier. */
export const accounts: SeedAccount[] = [
  { email: 'cora@example.com', verified: true, whitelisted: false, legacyIntercomIdentifier: 'cora-2019' },
  { email: 'dan@example.com', verified: false, whitelisted: false },
  { email: 'hana@example.com', verified: true, whitelisted: false },
  { email: 'trainee@example.com', verified: true, whitelisted: true },
  { email: 'collector@example.com', verified: true, whitelisted: false },
  { email: 'hurried@example.com', verified: true, whitelisted: false },
  { email: 'outage@example.com', verified: true, whitelisted: false },
  { email: 'blank@example.com', verified: true, whitelisted: false },
  { email: 'locked@example.com', verified: true, whitelisted: false },
  { email: 'nouser@example.com', verified: true, whitelisted: false },
];

/** An install without an account, as an earlier native build of the app left it on a phone. */
export const earlierInstall = {
  id: '7c1d6c1e-5d0b-4a55-9f0e-0d5b1f3a0102',
  brandingKey: 'arvolt',
  lineNumber: '2025550102',
  modelName: 'Lumen 5',
  refreshToken: 'earlier-build-refresh-token',
};

/**
 * Several brandings can share a feature set. The absent and null states of `userNamePrefix` must
 * stay apart: a default applied with `??` would turn the null of `tolvend_skelvo_plus` into "QB__"
 * and lose the mark that its accounts live here.
 */
export interface Branding {
  /**
   * For display, and not unique: `zqh` and `qb_home_other` are both "Quenby Home". It needn't
   * resemble the key either, as `arvolt` is "Nimbrel", so a branding is identified by its key
   * alone.
   */
  name: string;
  /** A key of `featureSets`. */
  features: string;
  /** What stands in front of a user name at the identity provider. Absent: "QB__". Null: accounts live here. */
  userNamePrefix?: string | null;
  /** Of its pictures, and of its pages where no app shows them. Absent: Quenby's blue. */
  color?: string;
}

/** The partner firms by the key that an install sends. */
export const brandings: Record<string, Branding> = {
  other: { name: 'Quenby', features: 'phone' },
  ulmora_mobile: { name: 'Ulmora Mobile', features: 'phone' },
  arvolt: { name: 'Nimbrel', features: 'phone' },
  fostrin: { name: 'Fostrin', features: 'phone-bundle' },
  jandori: { name: 'Jandori', features: 'phone-claims-site' },
  lorvesk: { name: 'Lorvesk', features: 'phone-device-lock' },
  kelvaro: { name: 'Kelvaro', features: 'phone' },
  zastrel: { name: 'Zastrel', features: 'phone' },
  orvanto: { name: 'Orvanto', features: 'phone-claims-site' },
  pyxlor_mobile: { name: 'Pyxlor Mobile', features: 'phone' },
  quarn_wz_homes: { name: 'QUARN', features: 'phone' },
  korvel_mobile: { name: 'Korvel Employees', features: 'phone-training' },
  sundrel: { name: 'Sundrel', features: 'phone' },
  pel_varo: { name: 'Tarsko', features: 'phone-benefits', color: '#E10074' },
  idrava_protection: { name: 'Idrava Protection', features: 'phone-benefits', color: '#46196E' },
  cel_vani: { name: 'Celvani', features: 'phone' },
  qjvz_protect: { name: 'QJVZ Protect', features: 'phone' },
  soltavi: { name: 'Soltavi', features: 'phone' },
  ulmora_mobile_care: { name: 'Ulmora Mobile Care', features: 'phone' },

  zqh: { name: 'Quenby Home', features: 'home' },
  qb_home_standard: { name: 'Quenby Home', features: 'home', userNamePrefix: 'GENQB__' },
  selvane_rv_protection_plus: { name: 'Selvane RV Protection Plus', features: 'home' },
  qrv_hsi_yvk: { name: 'Wendrix Embedded YVK', features: 'home' },
  trelmoor: { name: 'KX Trelmoor', features: 'home' },
  kovrith: { name: 'Kovrith', features: 'home' },
  gor_vant: { name: 'Gorvant', features: 'home-without-plan' },
  plimsa: { name: 'Plimsa', features: 'home-contract-unknown' },
  vqj: { name: 'VQJ Energy', features: 'home-account-page' },
  branthe: { name: 'Branthe', features: 'home-categories' },
  qb_home_other: { name: 'Quenby Home', features: 'home' },
  qb_home_plus_mobile: { name: 'Quenby Home Plus Mobile', features: 'home-plus-mobile' },
  qb_home_wendrix: { name: 'Wendrix', features: 'home' },
  plenvo: { name: 'Plenvo', features: 'home', userNamePrefix: 'KWZQB__' },
  quarn_tazbrin_smart_support: { name: 'Quarn Tazbrin Smart Support', features: 'home-partner' },
  drimza_velquin: { name: "Drimza's Velquin", features: 'home-partner' },
  korvel_gren_vik: { name: 'Korvel Grenvik', features: 'home-inventory', userNamePrefix: 'RJXQB__' },
  tarsko_fendric: {
    name: 'Tarsko Fendric',
    features: 'home-plus-mobile',
    userNamePrefix: 'QRVQB__',
    color: '#E10074',
  },
  ulmora_total_device_protection: {
    name: 'Ulmora Total Protect',
    features: 'home-plus-mobile',
    userNamePrefix: 'VJQB__',
    color: '#5A23B9',
  },
  tolvend_skelvo_plus: { name: 'Tolvend skelvo+', features: 'home', userNamePrefix: null },
  tolvend_skelvo_plus_new_zealand: {
    name: 'Tolvend skelvo+',
    features: 'home',
    userNamePrefix: null,
  },

  yelto_next: { name: 'YELTO NEXT', features: 'certification' },
  brelvin: { name: 'Brelvin Trade-In', features: 'certification' },
  tolvend_vistrel: { name: 'Vistrel Diagnostics', features: 'certification' },
};

/** Homes that the address search finds. */
export const addresses: Address[] = [
  home,
  { address1: '120 Harbour Lane', address2: null, city: 'Portsmouth', state: 'NH', zip: '03801' },
  { address1: '7 Maple Court', address2: null, city: 'Burlington', state: 'VT', zip: '05401' },
  { address1: '700 Maple Avenue', address2: 'Suite 12', city: 'Albany', state: 'NY', zip: '12207-1104' },
  { address1: '1600 Orchard Road', address2: null, city: 'Boulder', state: 'CO', zip: '80302' },
  { address1: '33 Lakeview Drive', address2: null, city: 'Madison', state: 'WI', zip: '53703' },
];
