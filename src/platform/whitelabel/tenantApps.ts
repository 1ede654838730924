import type { WhitelabelConstants } from '.';

/** The display names that each tenant's native build carries. */
const longNames: Record<string, string> = {
  brelvin: 'Brelvin Trade-In',
  celvani: 'Celvani',
  drimzaHome: "Drimza's Velquin",
  home: 'Quenby Home',
  idravaProtection: 'Idrava Protection',
  korvelGrenvik: 'Korvel Grenvik',
  plenvo: 'Plenvo',
  qb3: 'Quenby Mobile',
  qjvzProtect: 'QJVZ Protect',
  qrvHome: 'Tarsko Fendric',
  quarnHome: 'Quarn Tazbrin Smart Support',
  soltavi: 'Hobrin',
  tolvend: 'Tolvend skelvo+',
  tolvendVistrel: 'Vistrel Diagnostics',
  ulmoraMobileCare: 'Ulmora Mobile Care',
  ulmoraTotalDeviceProtection: 'Ulmora Total Protect',
  yelto: 'YELTO NEXT',
  z418: 'Tarsko',
};

/** A key that names no tenant is handed on; the app's own configuration reports it. */
export function appOfTenant(tenant: string): WhitelabelConstants {
  const longName = longNames[tenant] ?? tenant;
  return { whitelabel: tenant, longName, companionAppName: `${longName} Cloud` };
}
