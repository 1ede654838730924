/*
 * Builds the configuration objects of the account page in its basic, phone and first forms. The
 * caller hands in a function that turns a path into an address, so no host is fixed here. The
 * phone form passes its differences to the basic one.
 */
import { catalogKey } from './catalog.ts';
import { homePolicy, mobilePolicy } from './policies.ts';

type PageAddress = (path: string) => string;

/**
 * The claim entry comes first and is the one with a `url`; further types become bare `{ type }`
 * entries. So `switchedOn(page)` gives one entry, and the call for phones gives five.
 */
const switchedOn = (page: PageAddress, ...types: string[]) => [
  { type: 'FILE_A_CLAIM', url: page('portal/claims') },
  ...types.map((type) => ({ type })),
];

/**
 * `changes` is spread last, so a key in it replaces the whole default. Arrays are not merged,
 * which is why the phone form repeats `homePolicy` and builds its own list of sub-features.
 */
export const inventoryFeature = (page: PageAddress, changes = {}) => ({
  config: {
    type: 'ACCOUNT_PAGE',
    upsellUrl: page('articles/plans'),
    catalogUrl: page('../catalog'),
    policies: [homePolicy],
    catalogApiKey: catalogKey,
    catalogSource: 'content',
    subFeatures: switchedOn(page),
    ...changes,
  },
});

export const phoneInventoryFeature = (page: PageAddress) =>
  inventoryFeature(page, {
    policies: [homePolicy, mobilePolicy],
    catalogSource: 'ess',
    subFeatures: switchedOn(
      page,
      'VIEW_DEVICE_DETAIL_SCREEN',
      'EDIT_DEVICE_NAMES_ALL_PHONES',
      'REMOVE_PHONE_FROM_COVERAGE',
      'DISPLAY_COVERAGE_INFO_AFTER_CERTIFICATION',
    ),
  });

/** The first version of the feature. */
export const accountPageFeature = (page: PageAddress, isContractKnown: boolean) => ({
  config: {
    type: 'ACCOUNT_PAGE',
    url: page('portal/account'),
    contractIds: isContractKnown ? [homePolicy.policyNumber] : [],
    enableRefresh: true,
    upsellUrl: page('articles/plans'),
  },
});
