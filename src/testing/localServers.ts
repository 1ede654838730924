import { phone } from '@/platform/phone/phone';
import { makeHandler } from '../../backend/handler';
import { nextTurn } from './timers';

export interface SentRequest {
  /** The name of a GraphQL operation; else method and path, as in "GET /inventory/devices". */
  operation: string;
  url: URL;
  headers: Headers;
  variables: unknown;
  /** Parsed where it is JSON. */
  body: unknown;
}

type Answer = object | ((request: SentRequest) => object | Promise<object>);

async function describe(request: Request): Promise<SentRequest> {
  const url = new URL(request.url);
  const text = await request.clone().text();
  const body = text && request.headers.get('content-type')?.includes('json') ? JSON.parse(text) : text;
  const operation = (body?.query && body.operationName) || `${request.method} ${url.pathname}`;
  return { operation, url, headers: request.headers, variables: body?.variables, body };
}

/** A name is an operation, or the start of a path with or without its method. */
function isNamed({ operation, url }: SentRequest, name: string): boolean {
  if (name.startsWith('/')) return url.pathname.startsWith(name);
  return name.includes(' /') ? operation.startsWith(name) : operation === name;
}

/** Puts the servers of `backend/` into this process, in place of the network. */
export function connectLocalServers() {
  let handler: ReturnType<typeof makeHandler> | undefined;
  const held = new Map<string, PromiseWithResolvers<void>>();
  const answers = new Map<string, Answer>();
  let working = 0;
  let moves = 0;

  const servers = {
    isReachable: true,
    /** Requests that don't get through. */
    cutOff: new Set<string>(),
    /** Requests that get through, while their answers don't. */
    unheard: new Set<string>(),
    /** What has got through. */
    requests: [] as SentRequest[],
    sent: (name: string) => servers.requests.filter((request) => isNamed(request, name)),

    /** Keeps the answers back until the returned function is called. */
    hold(name: string): () => void {
      const hold = held.get(name) ?? Promise.withResolvers<void>();
      held.set(name, hold);
      return () => {
        held.delete(name);
        hold.resolve();
      };
    },

    /** Answers in the servers' place, with JSON or a `Response`, until the returned function is called. */
    answer(name: string, answer: Answer): () => void {
      answers.set(name, answer);
      return () => void answers.delete(name);
    },

    /** Waits until the app has nothing more to ask. Answers that are held back aren't waited for. */
    async idle(): Promise<void> {
      for (let quiet = 0; quiet < 5; quiet += 1) {
        const before = moves;
        await nextTurn();
        if (servers.isBusySince(before)) quiet = 0;
      }
    },
    moves: () => moves,
    isBusySince: (earlierMoves: number) => working > 0 || moves !== earlierMoves,

    /** Everything gets through again, and is answered by the servers. */
    mend(): void {
      servers.isReachable = true;
      servers.cutOff.clear();
      servers.unheard.clear();
      answers.clear();
      for (const { resolve } of held.values()) resolve();
      held.clear();
    },

    /** The servers know only their seed again. */
    reset(): void {
      servers.mend();
      servers.requests.splice(0);
      handler = undefined;
    },
  };

  async function respond(request: Request, sent: SentRequest): Promise<Response> {
    const isCutOff = [...servers.cutOff].some((name) => isNamed(sent, name));
    if (!servers.isReachable || isCutOff || isOffline()) throw new TypeError('fetch failed');
    servers.requests.push(sent);
    const [, given] = [...answers].findLast(([name]) => isNamed(sent, name)) ?? [];
    if (!given) {
      handler ??= makeHandler('the key of the tests');
      const response = await handler(request);
      if ([...servers.unheard].some((name) => isNamed(sent, name))) throw new TypeError('fetch failed');
      return response;
    }
    const answer = typeof given === 'function' ? await given(sent) : given;
    return answer instanceof Response ? answer.clone() : Response.json(answer);
  }

  async function busyWith<Result>(work: () => Promise<Result>): Promise<Result> {
    working += 1;
    try {
      return await work();
    } finally {
      working -= 1;
      moves += 1;
    }
  }

  globalThis.fetch = async (address, options) => {
    const request = new Request(address, options);
    const sent = await busyWith(() => describe(request));
    const response = await busyWith(() => respond(request, sent));
    for (const [name, { promise }] of [...held]) if (isNamed(sent, name)) await promise;
    moves += 1;
    request.signal?.throwIfAborted?.();
    return response;
  };
  return servers;
}

const isOffline = () => phone.facts.network === 'none';
