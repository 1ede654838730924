/*
 * Describes, for each tenant, what its app is for, what to type at the start and what to try. The
 * data is put together from shared pieces: single features, two entries and two whole tours, which
 * tenants take as they are or spread and override. The panel groups tenants by kind, and the tour
 * view turns entries and values into buttons that copy, so the texts here are shown as written.
 */
import type { TenantKey } from '../../whitelabel/tenantIdentities';

/** What a tenant's app is for. */
export type Kind = 'phone' | 'home' | 'trade' | 'repair';

/**
 * The order of the keys is the order of the groups in the panel. The Record type makes a new kind
 * without a heading a type error.
 */
export const kinds: Record<Kind, string> = {
  phone: 'Protects a phone',
  home: 'Protects a home’s devices',
  trade: 'Trade-in and upgrade',
  repair: 'Tests before a repair',
};

/**
 * Entries are shown in the order of their keys, so that order should follow the app's fields. In a
 * feature, press is read as text and value follows it as a button, which is why some press texts
 * end where the value goes on.
 */
export interface Tour {
  kind: Kind;
  /** By their field, what the first run takes. */
  entry: Record<string, string>;
  /** What to look at, what to press for it, and what to type; a value that begins with "phone." goes into the browser's console. */
  features: { name: string; press: string; value?: string }[];
}

/**
 * Spread into other entries or used whole. Its key is the label on the button, which is why yelto
 * can use it as it is while brelvin, with another label, writes out its own.
 */
const phoneNumber = { 'Phone number': '2025550143' };
/**
 * For home apps. The tenant 'home' spreads it between two fields of its own, which gives Partner,
 * Email, Password, Phone number, Code in that order.
 */
const account = { Email: 'hana@example.com', Password: 'Rainy-Day7!', 'Phone number': '2025550105' };

/**
 * Reads as one instruction: “My Device; search for”, then a button that copies “battery”.
 */
const selfHelp = { name: 'Self-help', press: 'My Device; search for', value: 'battery' };
const claims = { name: 'Plan and claims', press: 'View Your Plan, File a Claim' };
const help = { name: 'Live help', press: 'Live Support' };
const tools = { name: 'Security, backup and speed', press: 'Tools' };
const portal = { name: 'Benefits and portal', press: 'View My Benefits, Manage My Account' };
/**
 * Takes the place of portal for tenants whose app words these links differently.
 */
const planLinks = { name: 'Account and claims', press: 'Manage My Account, Need to File a Claim?' };
const homeDevices = { name: 'Home devices', press: 'My Devices' };

/**
 * Several tenants hold this very object, so it must not be changed in place. A tenant that differs
 * spreads it and names the field anew, which replaces that field whole: soltavi lists its three
 * features again and so drops claims.
 */
const protectsPhone: Tour = { kind: 'phone', entry: phoneNumber, features: [claims, help, selfHelp, tools] };
/**
 * The same pattern for home apps. To add to the features rather than replace them, qrvHome spreads
 * protectsHome.features into a new list and puts its own at the end.
 */
const protectsHome: Tour = { kind: 'home', entry: account, features: [portal, homeDevices, help] };

/**
 * Keyed by TenantKey, so a tenant without a tour doesn't compile. Code that looks up a plain
 * string must still expect undefined.
 */
export const tours: Record<TenantKey, Tour> = {
  qb3: {
    ...protectsPhone,
    entry: { Partner: 'Nimbrel', ...phoneNumber },
    features: [
      claims,
      help,
      selfHelp,
      {
        name: 'Health alerts (Android)',
        press: 'the notice that comes after',
        value: 'phone.leaveApp(); phone.metricsDebug.triggerBatteryHealthAlert()',
      },
      { name: 'Backup', press: 'Tools, Secure Backup' },
      { name: 'Restore', press: 'Tools, Secure Backup; sign up there as', value: 'earlier@example.com' },
      {
        name: 'Antivirus (Android)',
        press: 'Tools, Antivirus, after',
        value: "phone.malwareSdk.installThreat('Free Flashlight')",
      },
      {
        name: 'Wi-Fi security',
        press: 'Tools, Wi-Fi Security, after',
        value: "phone.wifiSecurity.join('Cafe', ['UNSECURED_WIFI'])",
      },
      { name: 'Safe browsing (iOS), speed, report', press: 'Tools' },
      { name: 'Service bundles', press: 'New phone; register with', value: '2025550190' },
    ],
  },
  soltavi: { ...protectsPhone, features: [help, selfHelp, tools] },
  celvani: { ...protectsPhone, entry: { 'Phone number': '612550143' }, features: [help, selfHelp, tools] },
  idravaProtection: protectsPhone,
  qjvzProtect: protectsPhone,
  ulmoraMobileCare: protectsPhone,
  z418: protectsPhone,

  home: {
    ...protectsHome,
    entry: { Partner: 'Quenby', ...account, Code: '123456' },
    features: [
      portal,
      homeDevices,
      help,
      {
        name: 'Household share, verification',
        press: 'Settings, Account, signed in as',
        value: 'dan@example.com',
      },
    ],
  },
  ulmoraTotalDeviceProtection: {
    ...protectsHome,
    features: [
      { name: 'Home inventory and receipts', press: 'My Devices; search for', value: 'Aurel' },
      {
        name: 'Enrolling a phone, tablet or watch',
        press: 'My Devices, signed in as cora@example.com; search for Lumen, Add Device; IMEI',
        value: '350000050000005',
      },
      portal,
    ],
  },
  quarnHome: { ...protectsHome, features: [planLinks, homeDevices, help] },
  drimzaHome: { ...protectsHome, features: [planLinks, homeDevices, help] },
  korvelGrenvik: protectsHome,
  plenvo: protectsHome,
  qrvHome: {
    ...protectsHome,
    features: [
      ...protectsHome.features,
      { name: 'Sign-up by a code', press: 'New Users; any number and', value: '123456' },
    ],
  },
  tolvend: protectsHome,

  brelvin: {
    kind: 'trade',
    entry: { 'Mobile number': '2025550143' },
    features: [{ name: 'Trade-in', press: 'Continue; IMEI', value: '350000050000005' }],
  },
  yelto: {
    kind: 'trade',
    entry: phoneNumber,
    features: [
      { name: 'Upgrade certification', press: 'Start My Upgrade; on iOS, IMEI', value: '350000020000002' },
    ],
  },

  tolvendVistrel: {
    kind: 'repair',
    entry: { 'Vistrel number': '011122273280', 'Invoice number': '5554443' },
    features: [{ name: 'Repair diagnostics', press: 'a card, Start Test' }],
  },
};
