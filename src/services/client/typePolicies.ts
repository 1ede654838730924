import type { TypePolicies } from '@apollo/client';

/**
 * Things that the gateway has only one of, without an id. Each query asks for other fields of them; they are
 * put together, or the queries would erase each other's fields and fetch for ever.
 */
const single = { keyFields: false, merge: true } as const;

export const typePolicies: TypePolicies = {
  // A shorter list has lost no data.
  Query: { fields: { ownedConnectedDevices: { merge: false } } },
  AppInstall: single,
  AppBranding: single,
  ConsumerDevice: single,
  BuildType: single,
  FeatureConfiguration: single,
  Enrolled: single,
  NotEnrolled: single,
  StandardPolicy: single,
  PrPolicy: single,
};
