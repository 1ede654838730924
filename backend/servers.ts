/*
 * Gathers the handlers of the separate modules into one table, keyed by path segment:
 * `speed-check/ping` belongs to `speedCheck`. A key is thus part of public addresses, and renaming
 * one breaks the pages and clients that call it.
 */
import { availability } from './availability.ts';
import { cloud } from './cloud/server.ts';
import { content } from './content/server.ts';
import { trendingPictures } from './content/trendingPictures.ts';
import type { Server } from './core/context.ts';
import { coveragePictures } from './coverages/pictures.ts';
import { gateway } from './gateway.ts';
import { identityProvider } from './identityProvider.ts';
import { catalog } from './inventory/catalog.ts';
import { inventory } from './inventory/server.ts';
import { sdkServer, serverCore } from './metrics/servers.ts';
import { storage } from './metrics/storage.ts';
import { pages } from './pages/pages.ts';
import { signOnToPortal } from './pages/portal.ts';
import { speedCheck } from './speedCheck/server.ts';

/** Every server, by the first segment of its addresses. */
export const servers: Record<string, Server> = {
  availability,
  assets: trendingPictures,
  catalog,
  cloud,
  content,
  coverages: coveragePictures,
  graphql: gateway,
  // Builds a new response for each call, since a body can be read only once. It touches no
  // records, so "ok" says just that requests are answered.
  health: () => new Response('ok'),
  inventory,
  oauth2: identityProvider,
  pages,
  sdk: sdkServer,
  'server-core': serverCore,
  'speed-check': speedCheck,
  sso: signOnToPortal,
  storage,
};
