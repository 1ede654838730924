const TIME_LIMIT = 60_000;

/** All failures of the connection get the text that the account services know. */
const failure = () => new Error('Network request failed');

/** Whoever has waited that long isn't made to wait for another try. */
export const tooSlow = failure();

/** Some phones never give up on a dead connection, and one refresh that hangs would hold up every request. */
export const gatewayFetch: typeof fetch = (address, options) =>
  new Promise((resolve, reject) => {
    const limit = setTimeout(() => reject(tooSlow), TIME_LIMIT);
    wholeAnswer(address, options)
      .then(resolve, () => reject(failure()))
      .finally(() => clearTimeout(limit));
  });

/** With its body, which may be the part that never comes. */
async function wholeAnswer(...request: Parameters<typeof fetch>): Promise<Response> {
  const response = await fetch(...request);
  const body = await response.text();
  const headers = new Headers(response.headers);
  // A refusal may come with a status of its own. Under this type the client reads its errors all the same.
  const isRefusal = response.status >= 400 && response.status < 500;
  if (isRefusal && headers.get('content-type')?.startsWith('application/json')) {
    headers.set('content-type', 'application/graphql-response+json');
  }
  return new Response(body || null, { status: response.status, headers });
}
