import { GraphQLError } from 'graphql';
import type { Context, Server } from './context.ts';
import { lookUp } from './lookUp.ts';
import { badInput } from './refusals.ts';

/** Answers with a `Response`, with nothing (204), with null (404), or with any other value as JSON. */
type Endpoint = (context: Context, ...parameters: string[]) => unknown;

const statuses: Record<string, number> = { unauthorized: 401, restricted: 403, not_found: 404, busy: 503 };

/** The JSON that a request has sent. It is outside input: the endpoint checks its fields. */
export async function jsonOf<Body>({ request }: Context): Promise<Partial<Body>> {
  const body = await request.json().catch(() => null);
  if (typeof body !== 'object' || body === null) throw badInput('Please send JSON.');
  return body;
}

function decoded(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    throw badInput('This address is malformed.');
  }
}

/** The values of the route's `:parameters`, or null when the request is for another route. */
function match(route: string, { request, path }: Context): string[] | null {
  const [method, pattern = ''] = route.split(' ');
  const [wanted = [], given = []] = [pattern, path].map((text) => text.split('/').filter(Boolean));
  // A phone first asks for the head of a page, to learn whether it can be reached.
  const asked = request.method === 'HEAD' ? 'GET' : request.method;
  const fits =
    method === asked &&
    wanted.length === given.length &&
    wanted.every((segment, index) => segment.startsWith(':') || segment === given[index]);
  return fits ? given.filter((_, index) => wanted[index]?.startsWith(':')).map(decoded) : null;
}

function responseOf(answer: unknown): Response | null {
  if (answer === undefined) return new Response(null, { status: 204 });
  return answer === null || answer instanceof Response ? answer : Response.json(answer);
}

/** A server of routes such as "PUT /devices/:id/photo". A thrown refusal becomes its status, with `{ code, message }`. */
export const restServer =
  (routes: Record<string, Endpoint>): Server =>
  async (context) => {
    try {
      for (const [route, endpoint] of Object.entries(routes)) {
        const parameters = match(route, context);
        if (parameters) return responseOf(await endpoint(context, ...parameters));
      }
      return null;
    } catch (error) {
      if (!(error instanceof GraphQLError)) throw error;
      const code = String(error.extensions.code);
      return Response.json({ code, message: error.message }, { status: lookUp(statuses, code) ?? 400 });
    }
  };
