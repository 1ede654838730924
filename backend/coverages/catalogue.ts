/**
 * Holds the fixed catalogue that coverage answers and choices are built from: the single
 * coverages, the bundles and the points that a choice may cost. Two helpers build the offers
 * around a shared service part, one for a coverage with one price and one for a coverage that
 * comes in sizes. Bundles refer to offers by product code only, so a code in a bundle's defaults
 * has to match one in the list of offers. The data is made once at load and shared, so a change to
 * an object here would show in later answers.
 */
export interface Offer {
  productCode: string;
  productName: string;
  creditPoints: number;
  category: string;
  type: string | null;
  subType: string | null;
  /**
   * A core coverage comes with each bundle: it is shown as selected, can't be changed and uses up
   * none of the points.
   */
  isCore?: boolean;
  /**
   * Days of commitment after choosing; if left out, the coverage can be dropped at once.
   */
  lockDays?: number;
  picture: string;
  header: string;
  benefits: string[];
}

type Service = Pick<Offer, 'category' | 'picture' | 'header' | 'benefits' | 'lockDays' | 'isCore'>;

const single = (productCode: string, productName: string, creditPoints: number, service: Service): Offer => ({
  ...service,
  productCode,
  productName,
  creditPoints,
  type: productName,
  subType: null,
});

/**
 * The codes count from 1 in the order in which the prices are written: CLOUD-1 is 50 GB for 10
 * points, CLOUD-3 is 1 TB for 30. A new size belongs at the end, or the codes in bundles and
 * policies would come to mean another size.
 */
const options = (code: string, type: string, prices: Record<string, number>, service: Service): Offer[] =>
  Object.entries(prices).map(([subType, creditPoints], index) => ({
    ...service,
    productCode: `${code}-${index + 1}`,
    productName: `${type} ${subType}`,
    creditPoints,
    type,
    subType,
  }));

export const offers: Offer[] = [
  single('SUPPORT', 'Tech Support', 10, {
    category: 'Digital Life',
    isCore: true,
    picture: 'headset',
    header: 'An expert for every question about your devices.',
    benefits: ['By call or chat, every day'],
  }),
  single('PHONE', 'Phone Repair', 40, {
    category: 'Devices',
    lockDays: 30,
    picture: 'smartphone',
    header: 'Drops, spills and faults: we repair your phone or replace it.',
    benefits: ['Screens repaired on the same day', 'A replacement by the next day', 'Two claims a year'],
  }),
  single('LAPTOP', 'Laptop Care', 35, {
    category: 'Devices',
    lockDays: 90,
    picture: 'laptop',
    header: 'Keeps your laptop working after its warranty has ended.',
    benefits: ['Parts and labor included', 'Free shipping both ways'],
  }),
  single('WATCH', 'Watch Care', 15, {
    category: 'Devices',
    picture: 'watch',
    header: 'Covers one smartwatch or fitness tracker.',
    benefits: ['Cracked glass and water damage', 'A new battery when yours wears out'],
  }),
  ...options(
    'CLOUD',
    'Cloud Backup',
    { '50 GB': 10, '200 GB': 20, '1 TB': 30 },
    {
      category: 'Digital Life',
      picture: 'cloud-upload',
      header: 'Your photos, videos and contacts are safe, whatever happens to your phone.',
      benefits: ['Backs up by itself', 'Restores to any phone'],
    },
  ),
  single('IDENTITY', 'Identity Guard', 25, {
    category: 'Digital Life',
    picture: 'fingerprint-pattern',
    header: 'We watch for your personal data where it should not be.',
    benefits: ['An alert when your data leaks', 'A specialist who helps you recover'],
  }),
  single('WIFI', 'Safe Wi-Fi', 10, {
    category: 'Digital Life',
    picture: 'wifi',
    header: 'A private connection on every public network.',
    benefits: ['For up to five devices', 'No limit on data'],
  }),
  single('TV', 'TV Care', 25, {
    category: 'Home',
    picture: 'tv',
    header: 'Covers every television in your home, whatever its age.',
    benefits: ['Repairs at your home', 'Power surges included'],
  }),
  single('GAMING', 'Console Care', 20, {
    category: 'Home',
    picture: 'gamepad-2',
    header: 'Covers your game consoles and their controllers.',
    benefits: ['Parts and labor included', 'Worn controllers replaced'],
  }),
];

export interface Bundle {
  productCode: string;
  productName: string;
  description: string;
  /**
   * Several names in one text, parted by semicolons.
   */
  categories: string;
  picture: string;
  isCustom: boolean;
  /** The optional coverages that it comes with. */
  defaults: string[];
}

/**
 * A choice may cost exactly this much. Everyday Essentials costs 40 + 10 + 10 = 60 points,
 * Connected Home 35 + 25 + 20 = 80.
 */
export const maxCreditPoints = 100;

/** Every customer's policy until they choose. */
export const essentials: Bundle = {
  productCode: 'ESSENTIALS',
  productName: 'Everyday Essentials',
  description: 'What most people need.',
  categories: 'My phone;My photos',
  picture: 'smartphone',
  isCustom: false,
  defaults: ['PHONE', 'CLOUD-1', 'WIFI'],
};

/**
 * Holds the same object as essentials, not a copy: the resolver leaves out a customer's current
 * bundle by comparing objects.
 */
export const bundles: Bundle[] = [
  essentials,
  {
    productCode: 'HOME',
    productName: 'Connected Home',
    description: 'For the living room and the desk.',
    categories: 'My home;Entertainment',
    picture: 'house',
    isCustom: false,
    defaults: ['LAPTOP', 'TV', 'GAMING'],
  },
  {
    productCode: 'PRIVACY',
    productName: 'Private and Secure',
    description: 'For your data and your name.',
    categories: 'My privacy',
    picture: 'shield-check',
    isCustom: false,
    defaults: ['CLOUD-2', 'IDENTITY', 'WIFI'],
  },
  {
    productCode: 'CUSTOM',
    productName: 'My Own Services',
    description: 'Whatever you pick.',
    categories: 'My own choice',
    picture: 'sliders-horizontal',
    isCustom: true,
    defaults: [],
  },
];
