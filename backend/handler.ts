import { makeClaims } from './areas/claims.ts';
import { makePasswordReset } from './areas/passwordReset.ts';
import { makeRecords } from './core/context.ts';
import { makeGateway } from './gateway.ts';
import { makeIdentityProvider } from './identityProvider.ts';
import { notFound } from './pages/document.ts';
import { showPage } from './pages/pages.ts';
import { signOnToPortal } from './pages/portal.ts';

/** Where the reader's own address of these servers begins: the app's server may stand in between. */
function baseOf(request: Request): URL {
  const host = request.headers.get('x-forwarded-host') ?? '';
  const prefix = request.headers.get('x-forwarded-prefix') ?? '';
  const isForwarded = /^[\w.-]+(:\d+)?$/.test(host) && /^(\/[\w-]+)*$/.test(prefix);
  return isForwarded ? new URL(`http://${host}${prefix}/`) : new URL('/', request.url);
}

const loopback = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

function allowOrigin(response: Response, request: Request): Response {
  const origin = request.headers.get('origin') ?? '';
  if (!loopback.test(origin)) return response;
  response.headers.set('access-control-allow-origin', origin);
  response.headers.append('vary', 'origin');
  return response;
}

const preflight = (request: Request) =>
  new Response(null, {
    status: 204,
    headers: {
      'access-control-allow-methods': 'GET, POST',
      'access-control-allow-headers': request.headers.get('access-control-request-headers') ?? '',
      'access-control-max-age': '600',
    },
  });

/** All servers behind the app as one function, each with a memory of its own. */
export function makeHandler(tokenKey: string): (request: Request) => Promise<Response> {
  const records = makeRecords(tokenKey);
  const claims = makeClaims(records.customers);
  const passwordReset = makePasswordReset(records.accounts);
  const gateway = makeGateway([claims.resolvers, passwordReset.resolvers]);
  const identityProvider = makeIdentityProvider(records);

  async function answer(request: Request): Promise<Response> {
    const { pathname, search } = new URL(request.url);
    const [, server = '', ...rest] = pathname.split('/');
    const path = rest.join('/');
    const base = baseOf(request);
    if (request.method === 'OPTIONS') return preflight(request);
    switch (server) {
      case 'health':
        return new Response('ok');
      case 'graphql':
        return gateway.fetch(request, {
          ...records,
          authorization: request.headers.get('authorization'),
          page: (wanted) => new URL(`pages/${wanted}`, base).href,
        });
      case 'oauth2':
        return identityProvider(request, path, base);
      case 'sso':
        return request.method === 'POST' ? signOnToPortal(request, base, records) : notFound();
      case 'pages': {
        const address = new URL(`pages/${path}${search}`, base);
        return showPage(request, path, address, { records, claims, passwordReset });
      }
      default:
        return notFound();
    }
  }

  return async (request) => allowOrigin(await answer(request), request);
}
