/*
 * Supplies the devices with which a new inventory starts, chosen by the account's email and the
 * kind of policy. The store adds them one by one in this order and checks each, so the nicknames
 * within a list must differ and the codes must be among the types of that plan.
 */
import type { NewDevice } from './inventories.ts';
import { products } from './products.ts';

const hanasHome: NewDevice[] = [
  {
    nickName: 'Living Room TV',
    make: 'Aurel',
    model: 'Vista 55',
    description: 'Aurel Vista 55 Smart TV',
    deviceTypeCode: 'SMTV',
    catalogSource: 'ESS',
  },
  {
    nickName: 'Kitchen Fridge',
    make: 'Borealis',
    model: 'Frost 400',
    deviceTypeCode: 'REFR',
    catalogSource: 'YVK',
  },
  { nickName: 'Work Laptop', make: 'Calder', model: 'Book 14', deviceTypeCode: 'LAPT' },
  { nickName: 'Wi-Fi Router', deviceTypeCode: 'ROUT' },
];

const phone = { make: 'Lumen', model: '5', deviceTypeCode: 'SMPH' };

const hanasPhones: NewDevice[] = [
  {
    ...phone,
    nickName: 'Hana’s Phone',
    lineNumber: '2025550105',
    imei: '356938035643809',
    diagnosticStatus: 'PASSED',
  },
  {
    ...phone,
    nickName: 'Sam’s Phone',
    lineNumber: '2025550131',
    imei: '356938035643817',
    diagnosticStatus: 'PENDING',
  },
];

const collection = (): NewDevice[] =>
  Array.from({ length: 500 }, (_, index) => {
    // The remainder runs through the 25 products again and again, 20 times in all: Device 26 has
    // index 25 and is the first product once more. `SMAP` steps in for the product without a code.
    const { make, model, description, code = 'SMAP' } = products[index % products.length] ?? {};
    const nickName = `Device ${index + 1}`;
    return { nickName, make, model, description, deviceTypeCode: code, catalogSource: 'ESS' };
  });

/** What an inventory holds when it is first asked for. */
export function firstDevices(email: string, isMobile: boolean): NewDevice[] {
  // The email must match exactly. The large collection exists for the home policy only, so the
  // collector's mobile inventory starts empty like anyone else's.
  if (email === 'hana@example.com') return isMobile ? hanasPhones : hanasHome;
  return email === 'collector@example.com' && !isMobile ? collection() : [];
}
