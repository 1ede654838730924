import { makeRecords } from './core/context.ts';
import { lookUp } from './core/lookUp.ts';
import { notFound } from './pages/document.ts';
import { servers } from './servers.ts';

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
      'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
      'access-control-allow-headers': request.headers.get('access-control-request-headers') ?? '',
      'access-control-max-age': '600',
    },
  });

/** All servers behind the app as one function, each with a memory of its own. */
export function makeHandler(tokenKey: string): (request: Request) => Promise<Response> {
  const records = makeRecords(tokenKey);

  async function answer(request: Request): Promise<Response> {
    if (request.method === 'OPTIONS') return preflight(request);
    const { pathname, search } = new URL(request.url);
    const [, name = '', ...rest] = pathname.split('/');
    const base = baseOf(request);
    const answered = await lookUp(
      servers,
      name,
    )?.({
      ...records,
      request,
      base,
      path: rest.join('/'),
      address: new URL(`.${pathname}${search}`, base),
      authorization: request.headers.get('authorization'),
      operation: `${request.method} ${pathname}`,
      page: (wanted) => new URL(`pages/${wanted}`, base).href,
    });
    return answered ?? notFound();
  }

  return async (request) => allowOrigin(await answer(request), request);
}
