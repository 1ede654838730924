import { makeHandler } from '../../backend/handler';

interface SentRequest {
  operation: string;
  headers: Headers;
  variables: unknown;
}

/** Puts the servers of `backend/` into this process, in place of the network. */
export function connectLocalServers() {
  const handler = makeHandler('the key of the tests');
  const held = new Map<string, Promise<void>>();
  let unanswered = 0;

  const servers = {
    isReachable: true,
    /** Operations that don't get through to the gateway. */
    cutOff: new Set<string>(),
    /** What the app has sent to the gateway. */
    requests: [] as SentRequest[],
    sent: (operation: string) => servers.requests.filter((request) => request.operation === operation),

    /** Keeps the answers to an operation back until the returned function is called. */
    hold(operation: string): () => void {
      const { promise, resolve } = Promise.withResolvers<void>();
      held.set(operation, promise);
      return () => {
        held.delete(operation);
        resolve();
      };
    },

    /** Waits until the app has nothing more to ask. */
    async idle(): Promise<void> {
      for (let quiet = 0; quiet < 5; quiet += 1) {
        await new Promise((resolve) => setTimeout(resolve, 4));
        if (unanswered > 0) quiet = 0;
      }
    },
  };

  async function answer(request: Request): Promise<Response> {
    if (!servers.isReachable) throw new TypeError('fetch failed');
    if (!request.url.endsWith('/graphql')) return handler(request);
    const { operationName: operation, variables } = await request.clone().json();
    if (servers.cutOff.has(operation)) throw new TypeError('fetch failed');
    servers.requests.push({ operation, headers: request.headers, variables });
    const response = await handler(request);
    await held.get(operation);
    return response;
  }

  globalThis.fetch = async (address, options) => {
    unanswered += 1;
    return answer(new Request(address, options)).finally(() => {
      unanswered -= 1;
    });
  };
  return servers;
}
