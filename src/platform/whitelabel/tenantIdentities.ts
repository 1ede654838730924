/** How a tenant calls itself. Plain data that imports nothing: the build reads it too. */
export interface TenantIdentity {
  /** The tenant's key in analytics and on web pages; not the key of this table. */
  whiteLabelKey: string;
  /**
   * appOfTenant makes this the app's long name and derives the companion app's name from it:
   * Quenby Mobile gives Quenby Mobile Cloud.
   */
  whiteLabelName: string;
  /**
   * Optional, so a reader needs an answer for its absence; in this table only tolvend has one.
   */
  whiteLabelShortName?: string;
  /** What texts call the user's account, and the article before it. */
  accountName: string;
  /**
   * Written out for each tenant and not derived from accountName, so a change of that name has to
   * look at this too.
   */
  accountIndefiniteArticle: 'a' | 'an';
  /** The scheme of the app's own links. */
  deepLinkSchema: `${string}://`;
}

/**
 * The keys here are what appOfTenant looks a tenant up by, and they may differ from whiteLabelKey:
 * qb3 has quenby, and home has qb_home. Renaming a key makes a build that still supplies the old
 * one show that bare key as its name; qb3 is also written out as the fallback where the tenant is
 * read. The satisfies at the end checks every entry but keeps the exact keys, from which TenantKey
 * follows. A type annotation of Record<string, TenantIdentity> would widen that to any string. A
 * new entry therefore joins TenantKey by itself.
 */
const identities = {
  korvelGrenvik: {
    whiteLabelKey: 'korvel_gren_vik',
    whiteLabelName: 'Korvel Grenvik',
    accountName: 'Korvel Grenvik',
    accountIndefiniteArticle: 'an',
    deepLinkSchema: 'qbhomegrenvik://',
  },
  plenvo: {
    whiteLabelKey: 'plenvo',
    whiteLabelName: 'Plenvo',
    accountName: 'PLENVO TECH',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbhomeplenvo://',
  },
  qrvHome: {
    whiteLabelKey: 'tarsko_fendric',
    whiteLabelName: 'Tarsko Fendric',
    accountName: 'Tarsko Fendric',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbhomewendrix://',
  },
  quarnHome: {
    whiteLabelKey: 'quarn_tazbrin_smart_support',
    whiteLabelName: 'Quarn Tazbrin Smart Support',
    accountName: 'Tazbrin Smart Support',
    accountIndefiniteArticle: 'an',
    deepLinkSchema: 'qbhomequarn://',
  },
  tolvend: {
    whiteLabelKey: 'tolvend_skelvo_plus',
    whiteLabelName: 'Tolvend skelvo+',
    accountName: 'skelvo+',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbhometolvend://',
    whiteLabelShortName: 'skelvo+',
  },
  home: {
    whiteLabelKey: 'qb_home',
    whiteLabelName: 'Quenby Home',
    accountName: 'Quenby Home',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbhome://',
  },
  drimzaHome: {
    whiteLabelKey: 'drimza_velquin',
    whiteLabelName: "Drimza's Velquin",
    accountName: "Drimza's Velquin",
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbhomedrimza://',
  },
  z418: {
    whiteLabelKey: 'z418',
    whiteLabelName: 'Tarsko',
    accountName: 'Tarsko',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'pelvaro://',
  },
  qb3: {
    whiteLabelKey: 'quenby',
    whiteLabelName: 'Quenby Mobile',
    accountName: 'Quenby',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'quenby://',
  },
  celvani: {
    whiteLabelKey: 'cel_vani',
    whiteLabelName: 'Celvani',
    accountName: 'Celvani',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbcelvani://',
  },
  yelto: {
    whiteLabelKey: 'yelto_next',
    whiteLabelName: 'YELTO NEXT',
    accountName: 'YELTO NEXT',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbyelto://',
  },
  brelvin: {
    whiteLabelKey: 'brelvin',
    whiteLabelName: 'Brelvin Trade-In',
    accountName: 'Brelvin Trade-In',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbbrelvin://',
  },
  qjvzProtect: {
    whiteLabelKey: 'qjvz_protect',
    whiteLabelName: 'QJVZ Protect',
    accountName: 'QJVZ Protect',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbombrix://',
  },
  soltavi: {
    whiteLabelKey: 'hobrin',
    whiteLabelName: 'Hobrin',
    accountName: 'Hobrin',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbsoltavi://',
  },
  ulmoraMobileCare: {
    whiteLabelKey: 'ulmora_mobile_care',
    whiteLabelName: 'Ulmora Mobile Care',
    accountName: 'Ulmora Mobile Care',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbulmoramobilecare://',
  },
  tolvendVistrel: {
    whiteLabelKey: 'tolvend_vistrel',
    whiteLabelName: 'Vistrel Diagnostics',
    accountName: 'Vistrel Diagnostics',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbtolvendvistrel://',
  },
  ulmoraTotalDeviceProtection: {
    whiteLabelKey: 'ulmora_total_device_protection',
    whiteLabelName: 'Ulmora Total Protect',
    accountName: 'Ulmora Total Protect',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbulmoratotaldeviceprotection://',
  },
  idravaProtection: {
    whiteLabelKey: 'idrava_protection',
    whiteLabelName: 'Idrava Protection',
    accountName: 'Idrava Protection',
    accountIndefiniteArticle: 'a',
    deepLinkSchema: 'qbidravaprotection://',
  },
} satisfies Record<string, TenantIdentity>;

/** A tenant's key as the native build supplies it. */
export type TenantKey = keyof typeof identities;

/**
 * The same object under a plainer type: every TenantKey is present, and each entry reads as a
 * TenantIdentity, so the optional short name can be asked of all of them. A key that is just a
 * string may have no entry, which is why appOfTenant views the table as partial before it looks
 * one up.
 */
export const tenantIdentities: Record<TenantKey, TenantIdentity> = identities;
