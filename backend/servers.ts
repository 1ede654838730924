import { availability } from './availability.ts';
import { content } from './content/server.ts';
import { trendingPictures } from './content/trendingPictures.ts';
import type { Server } from './core/context.ts';
import { gateway } from './gateway.ts';
import { identityProvider } from './identityProvider.ts';
import { catalog } from './inventory/catalog.ts';
import { inventory } from './inventory/server.ts';
import { pages } from './pages/pages.ts';
import { signOnToPortal } from './pages/portal.ts';

/** Every server, by the first segment of its addresses. */
export const servers: Record<string, Server> = {
  availability,
  assets: trendingPictures,
  catalog,
  content,
  graphql: gateway,
  health: () => new Response('ok'),
  inventory,
  oauth2: identityProvider,
  pages,
  sso: signOnToPortal,
};
