/*
 * Decides which articles a device gets and which services fail for it. At load, the simulated
 * phones and the inventory's products become one map by lower-case name, from which the search
 * catalogue is made. coverageOf looks for a test model first, then goes from the known device to
 * its type and from there to a shelf. checkService uses the same answer to throw an outage, so
 * both agree about a device.
 */
import { lookUp } from '../core/lookUp.ts';
import { familiarName } from '../core/phoneModels.ts';
import { refusal } from '../core/refusals.ts';
import { products } from '../inventory/products.ts';
import type { Shelf } from './library/article.ts';
import { type Section, shelves } from './library/shelves.ts';

export interface DeviceInput {
  brand: string;
  model: string;
}

/** By the inventory's codes: both searches know the same products. */
const typeByCode: Record<string, string> = {
  CONS: 'CONSOLE',
  DESK: 'DESKTOP',
  DISH: 'DISHWASHERS',
  DRYE: 'DRYERS',
  HEAD: 'HEADPHONES',
  HOSE: 'HOME_SECURITY',
  LAPT: 'LAPTOP',
  PRIN: 'PRINTERS',
  PROJ: 'PROJECTORS',
  REFR: 'REFRIGERATOR',
  ROUT: 'ROUTERS',
  ROVA: 'ROBOTIC_VACUUMS',
  SMAR: 'SMARTWATCHES',
  SMPH: 'SMARTPHONE',
  SMPL: 'STREAMING_MEDIA_PLAYERS',
  SMSP: 'SMART_SPEAKERS',
  SMTH: 'SMART_THERMOSTATS',
  SMTV: 'SMART_TV',
  SOUN: 'SOUNDBARS',
  TABL: 'TABLETS',
  WASH: 'WASHERS',
};

const simulatedPhones = [
  { make: 'Orbelin', model: 'Nova 9', code: 'SMPH' },
  { make: 'Apple', model: 'iPhone 17', code: 'SMPH' },
];

/**
 * A product whose code is missing or not in typeByCode is left out. The Nova 9 gets the id
 * 'orbelin nova 9' and the type SMARTPHONE. If two entries share a name, the later one replaces
 * the earlier, and inventory products come after the simulated phones.
 */
const byName = new Map(
  [...simulatedPhones, ...products].flatMap(({ make: brand, model, code = '' }) => {
    const type = typeByCode[code];
    const displayName = `${brand} ${model}`;
    const id = displayName.toLowerCase();
    return type ? [[id, { id, brand, model, type, displayName }] as const] : [];
  }),
);

/** The devices that the search offers. */
export const catalogue = [...byName.values()];

/** Nothing is written yet about the other types. */
const shelfByType: Record<string, Shelf> = {
  SMARTPHONE: shelves.phone,
  SMART_TV: shelves.television,
  ROUTERS: shelves.router,
  WASHERS: shelves.washer,
};

/**
 * The sections of the library, and two services that have no section of their own.
 */
type Service = Section | 'search' | 'feedback';

/**
 * No shelf means that nothing is written about the device; no failing list means that no service
 * fails.
 */
interface Coverage {
  shelf?: Shelf;
  failing?: readonly Service[];
}

/** By model, whatever the brand. */
const testModels: Record<string, Coverage> = {
  'Test Large': { shelf: shelves.large },
  'Test Linked': { shelf: shelves.router },
  'Test Outage': {
    failing: ['howTo', 'troubleshooting', 'lifestyle', 'videos', 'manuals', 'tutorial', 'search'],
  },
  'Test Manuals Fail': { shelf: shelves.phone, failing: ['manuals'] },
  'Test Tutorial Fails': { shelf: shelves.phone, failing: ['tutorial'] },
  'Test Feedback Fails': { shelf: shelves.phone, failing: ['feedback'] },
};

export function coverageOf({ brand, model }: DeviceInput): Coverage {
  // Lower case, as the keys of byName are.
  const name = familiarName(model).toLowerCase();
  // Some phones name their maker in the model once more.
  const known = byName.get(`${brand.toLowerCase()} ${name}`) ?? byName.get(name);
  // The shelf is undefined both for a device that isn't in the map and for one whose type has no
  // shelf, such as a laptop.
  return lookUp(testModels, model) ?? { shelf: known && shelfByType[known.type] };
}

/**
 * Returns nothing and throws on failure, so it belongs before any work that a failing service must
 * not do.
 */
export function checkService(device: DeviceInput, service: Service): void {
  if (coverageOf(device).failing?.includes(service)) throw outage();
}

/**
 * Only makes the refusal; the caller has to throw it.
 */
export const outage = () => refusal('unavailable', 'The content library is not available.');
