import { accountSettings } from './areas/accountSettings.ts';
import { accounts } from './areas/accounts.ts';
import { addresses } from './areas/addresses.ts';
import { backup } from './areas/backup.ts';
import { bundles } from './areas/bundles.ts';
import { claims } from './areas/claims.ts';
import { makeCodes } from './areas/codes.ts';
import { connectedDevices } from './areas/connectedDevices.ts';
import { makeConsents } from './areas/consents.ts';
import { contracts } from './areas/contracts.ts';
import { features } from './areas/features.ts';
import { hardwareTests } from './areas/hardwareTests.ts';
import { installs } from './areas/installs.ts';
import { lineVerification } from './areas/lineVerification.ts';
import { metrics } from './areas/metrics.ts';
import { passwordReset } from './areas/passwordReset.ts';
import { protection } from './areas/protection.ts';
import { protectionReport } from './areas/protectionReport.ts';
import { signOn } from './areas/signOn.ts';
import { store } from './areas/store.ts';
import { support } from './areas/support.ts';
import { updates } from './areas/updates.ts';
import { graphqlServer } from './core/graphqlServer.ts';
import { coverages } from './coverages/resolvers.ts';
import { tradeInOffers } from './tradeIn/offers.ts';
import { tradeInSearch } from './tradeIn/search.ts';
import { webDiagnostics } from './webDiagnostics/links.ts';

/** The main GraphQL gateway. */
export const gateway = graphqlServer('backend/schema', [
  accountSettings,
  accounts,
  addresses,
  backup,
  bundles,
  claims,
  connectedDevices,
  contracts,
  coverages,
  features,
  hardwareTests,
  installs,
  lineVerification,
  makeCodes,
  makeConsents,
  metrics,
  passwordReset,
  protection,
  protectionReport,
  signOn,
  store,
  support,
  tradeInOffers,
  tradeInSearch,
  updates,
  webDiagnostics,
]);
