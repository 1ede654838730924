/*
 * Puts a handler that speaks the web's `Request` and `Response` behind a server of `node:http`.
 * Each message is read in full by `bodyOf`, rebuilt as a `Request` by `answer`, and the response
 * is written back by `send`. Bodies are held in memory in both directions and not streamed.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

type Handler = (request: Request) => Promise<Response>;

/** An upload of 20 MB, with room for the form around it. */
const largestBody = 21 * 1024 * 1024;

/** The body of a request, or null when it is too large. */
async function bodyOf(message: IncomingMessage): Promise<Buffer | null> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of message) {
    size += chunk.length;
    // Checked before the chunk is kept, so what is gathered never exceeds the limit. A body of
    // exactly 21 MB still passes.
    if (size > largestBody) return null;
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

async function answer(message: IncomingMessage, handler: Handler, port: number): Promise<Response> {
  const { method = 'GET', headers, url = '/' } = message;
  const body = await bodyOf(message);
  if (!body) return new Response('The request is too large.', { status: 413 });
  // Node gives a header as one string or, for a few names, as an array. Wrapping and flattening
  // makes one pair per value, so repeated headers stay separate.
  const fields = Object.entries(headers).flatMap(([name, value]) =>
    [value].flat().map((text): [string, string] => [name, text ?? '']),
  );
  // The constructor throws for a GET or HEAD request with a body, so an empty one is left out
  // altogether.
  const request = new Request(`http://127.0.0.1:${port}${url}`, {
    method,
    headers: fields,
    ...(body.length > 0 && { body: new Uint8Array(body) }),
  });
  return handler(request);
}

async function send(answered: Response, response: ServerResponse): Promise<void> {
  // `writeHead` accepts one flat array of names and values in turn. Unlike an object, it can carry
  // the same name twice, as several cookies need.
  response.writeHead(answered.status, [...answered.headers].flat());
  response.end(Buffer.from(await answered.arrayBuffer()));
}

/** Serves on loopback; port 0 takes any free one. */
export async function listen(handler: Handler, port: number): Promise<{ server: Server; port: number }> {
  const server = createServer(async (message, response) => {
    try {
      await send(await answer(message, handler, actualPort()), response);
    } catch (error) {
      console.error(error instanceof Error ? error.stack : 'A request failed without an error.');
      // Once the headers are sent, the status can't become 500 any more. Cutting the connection at
      // least shows the client that the answer is incomplete.
      if (response.headersSent) return response.destroy();
      response.writeHead(500).end('Something went wrong on our side.');
    }
  });
  // Read from the running server because `port` may be 0. The callback above can use it although
  // it is declared later, since no request arrives before `listen` is called.
  const actualPort = () => (server.address() as AddressInfo).port;
  await new Promise<void>((resolve, reject) => {
    // A port that is taken is reported by an event and not by an exception; this turns it into a
    // rejection for the caller.
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return { server, port: actualPort() };
}
