import { accounts } from './areas/accounts.ts';
import { addresses } from './areas/addresses.ts';
import { bundles } from './areas/bundles.ts';
import { claims } from './areas/claims.ts';
import { makeCodes } from './areas/codes.ts';
import { makeConsents } from './areas/consents.ts';
import { contracts } from './areas/contracts.ts';
import { features } from './areas/features.ts';
import { installs } from './areas/installs.ts';
import { passwordReset } from './areas/passwordReset.ts';
import { protection } from './areas/protection.ts';
import { signOn } from './areas/signOn.ts';
import { store } from './areas/store.ts';
import { support } from './areas/support.ts';
import { updates } from './areas/updates.ts';
import { graphqlServer } from './core/graphqlServer.ts';

/** The main GraphQL gateway. */
export const gateway = graphqlServer('backend/schema', [
  accounts,
  addresses,
  bundles,
  claims,
  contracts,
  features,
  installs,
  makeCodes,
  makeConsents,
  passwordReset,
  protection,
  signOn,
  store,
  support,
  updates,
]);
