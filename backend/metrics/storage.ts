import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Context } from '../core/context.ts';
import { badInput, restricted } from '../core/refusals.ts';
import { restServer } from '../core/restServer.ts';
import { isExpired } from '../core/tokens.ts';

const bucket = 'device-metrics';
const lifetimeInSeconds = 15 * 60;

interface Grant {
  accessKey: string;
  bucket: string;
  uri: string;
  exp: number;
}

const secretOf = ({ tokens }: Context, accessKey: string) => tokens.seal(`storage ${accessKey}`);

/** Lets its holder store objects below `uri` for a while. */
export function issueCredentials(context: Context, uri: string, inBucket = bucket) {
  const accessKey = randomUUID();
  return {
    access_key_id: accessKey,
    secret_access_key: secretOf(context, accessKey),
    session_token: context.tokens.sign({ accessKey, bucket: inBucket, uri }, lifetimeInSeconds),
    bucket: inBucket,
    uri,
    expiration: new Date(Date.now() + lifetimeInSeconds * 1000).toISOString(),
  };
}

const hmac = (key: Buffer, text: string) => createHmac('sha256', key).update(text).digest();

/** The grant of a form that was signed with its secret, by version 4 of the storage's signature. */
function grantOf(context: Context, field: (name: string) => string): Grant {
  const grant = context.tokens.read(field('x-amz-security-token')) as Grant | null;
  const [accessKey, ...scope] = field('x-amz-credential').split('/');
  if (!grant?.accessKey || grant.accessKey !== accessKey || isExpired(grant)) throw restricted();
  const key = scope.reduce(hmac, Buffer.from(`AWS4${secretOf(context, grant.accessKey)}`));
  const [ours, theirs] = [hmac(key, field('policy')), Buffer.from(field('x-amz-signature'), 'hex')];
  if (ours.length !== theirs.length || !timingSafeEqual(ours, theirs)) throw restricted();
  return grant;
}

/** The types of the app, which are also these servers', know only the forms of a phone. */
type Form = { get(name: string): string | Blob | null };

const makeObjects = () => new Map<string, Uint8Array>();

/** Object storage that takes signed forms. Nothing can be read from outside. */
export const storage = restServer({
  async 'POST /:bucket'(context, name) {
    if (name !== bucket) return null;
    const form = (await context.request.formData().catch(() => null)) as Form | null;
    const file = form?.get('file');
    if (!form || !file || typeof file === 'string') throw badInput('Please send a form with a file.');
    const field = (key: string) => String(form.get(key) ?? '');
    const grant = grantOf(context, field);
    if (grant.bucket !== name || !field('key').startsWith(grant.uri)) throw restricted();
    context.stateOf(makeObjects).set(field('key'), new Uint8Array(await file.arrayBuffer()));
    return new Response(null, { status: field('success_action_status') === '201' ? 201 : 204 });
  },
});
