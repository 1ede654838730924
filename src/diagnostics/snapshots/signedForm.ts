import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { S3Credential } from './s3Credential';

const region = 'us-east-1';
const validForMilliseconds = 5 * 60_000;

/** The fields of a form that stores one private object, signed by version 4 of the storage's signature. */
export function signedForm(credential: S3Credential, name: string, contentType: string) {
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
  const policy = btoa(String.fromCharCode(...utf8ToBytes(JSON.stringify({ expiration, conditions }))));

  const signature = [...scope, policy].reduce(
    (key, text) => hmac(sha256, key, utf8ToBytes(text)),
    utf8ToBytes(`AWS4${credential.secretKey}`),
  );
  return { ...fields, policy, 'x-amz-signature': bytesToHex(signature) };
}
