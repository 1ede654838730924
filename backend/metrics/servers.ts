/*
 * Hands out storage credentials through two servers that differ in how they know their caller. The
 * SDK's server compares the key with fixed values, while the older service checks a key that
 * belongs to the device in the path. The `uri` given to `issueCredentials` is the prefix below
 * which the holder may store objects.
 */
import type { Context } from '../core/context.ts';
import { unauthorized } from '../core/refusals.ts';
import { jsonOf, restServer } from '../core/restServer.ts';
import { isApiKeyOfDevice } from './deviceKeys.ts';
import { issueCredentials } from './storage.ts';

const apiKeyOf = ({ authorization }: Context) => /^OAuth (.+)$/.exec(authorization ?? '')?.[1] ?? '';

/** The device-metrics SDK's own server. */
export const sdkServer = restServer({
  'GET /api/metrics'(context) {
    const uri = 'clients/local/';
    // The key selects the case to play through: complete credentials, credentials with an empty
    // session token, or credentials for a bucket called `removed`. Any other key is refused.
    switch (apiKeyOf(context)) {
      case 'local-sdk-api-key':
        return issueCredentials(context, uri);
      case 'incomplete-sdk-api-key':
        return { ...issueCredentials(context, uri), session_token: '' };
      case 'no-bucket-sdk-api-key':
        return issueCredentials(context, uri, 'removed');
      default:
        throw unauthorized();
    }
  },
});

/**
 * The key is checked against the id in the path, so the key of device 7 doesn't open the routes of
 * device 8.
 */
function requireDevice(context: Context, deviceId: string): void {
  if (!isApiKeyOfDevice(context, deviceId, apiKeyOf(context))) throw unauthorized();
}

const makeLastCheckins = () => new Map<string, object>();

/** The older metrics service. */
export const serverCore = restServer({
  'GET /api/v5/devices/:id/metrics'(context, id) {
    requireDevice(context, id);
    return issueCredentials(context, `devices/${id}/`);
  },
  async 'POST /api/v5/devices/:id/metrics'(context, id) {
    requireDevice(context, id);
    // Keeps the latest check-in of each device and overwrites the one before. The key is checked
    // first, so a refused request never has its body read.
    context.stateOf(makeLastCheckins).set(id, await jsonOf(context));
    return Response.json({ id: Number(id) }, { status: 201 });
  },
});
