import { sha256 } from '@/platform/sdkServerUtils';
import type { S3Credential } from './s3Credential';

type Bytes = Uint8Array<ArrayBuffer>;

const region = 'us-east-1';
const blockLength = 64;
const validForMilliseconds = 5 * 60_000;

export const bytesOf = (text: string): Bytes => Uint8Array.from(new TextEncoder().encode(text));

export function joined(...parts: Uint8Array[]): Bytes {
  const all = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let place = 0;
  for (const part of parts) {
    all.set(part, place);
    place += part.length;
  }
  return all;
}

/** Phones offer the hash, but no keyed one. */
async function hmac(key: Bytes, text: string): Promise<Bytes> {
  const block = new Uint8Array(blockLength);
  block.set(key.length > blockLength ? await sha256(key) : key);
  const padded = (pad: number) => block.map((byte) => byte ^ pad);
  return sha256(joined(padded(0x5c), await sha256(joined(padded(0x36), bytesOf(text)))));
}

/** The fields of a form that stores one private object, signed by version 4 of the storage's signature. */
export async function signedForm(credential: S3Credential, name: string, contentType: string) {
  const time = new Date().toISOString().replace(/[-:]|\.\d+/g, '');
  const scope = [time.slice(0, 8), region, 's3', 'aws4_request'];
  const fields = {
    key: credential.uri + name,
    acl: 'private',
    success_action_status: '201',
    'Content-Type': contentType,
    'x-amz-algorithm': 'AWS4-HMAC-SHA256',
    'x-amz-credential': [credential.accessKey, ...scope].join('/'),
    'x-amz-date': time,
    'x-amz-security-token': credential.sessionToken,
  };
  const conditions = Object.entries({ bucket: credential.bucket, ...fields }).map(([key, value]) => ({
    [key]: value,
  }));
  const expiration = new Date(Date.now() + validForMilliseconds).toISOString();
  const policy = btoa(String.fromCharCode(...bytesOf(JSON.stringify({ expiration, conditions }))));

  let signature = bytesOf(`AWS4${credential.secretKey}`);
  for (const text of [...scope, policy]) signature = await hmac(signature, text);
  const inHex = Array.from(signature, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return { ...fields, policy, 'x-amz-signature': inHex };
}
