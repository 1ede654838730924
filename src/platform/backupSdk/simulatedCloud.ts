/*
 * Talks to the account's cloud over HTTP and remembers the session and the files last seen.
 * `signIn` takes the address from the token and trades the token for a session, which `ask` then
 * sends with each request. Failures of these requests are thrown as a `TransferError`, whose code
 * can end a run, and a refused session is also told as an `AuthEvent`.
 */
import { jwtDecode } from 'jwt-decode';
import { network } from '../network';
import { operatingSystem } from '../operatingSystem';
import { remember } from '../phone/remember';
import { emit, type Item, missingFrom } from './simulatedState';
import { type BackupSdkEvents, invalidRefreshTokenCodes, type SNCRError } from './vocabulary';

export class TransferError extends Error {
  constructor(readonly code: SNCRError) {
    super(code);
  }
}

const signedOut = () => ({ address: '', session: '', limit: 0, files: [] as Item[] });

/** The session, and the account's cloud as it was last seen. The cloud itself is with the servers. */
export const cloud = remember('backup cloud', signedOut);

const invalidToken = { status: 'failure', error: invalidRefreshTokenCodes[operatingSystem] };

async function send(method: string, url: string, token: string, body?: object): Promise<Response> {
  // Checked first, so that being offline has a code other than a request that breaks off.
  if (!(await network.fetch()).isConnected) throw new TransferError('NO_NETWORK');
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
  return fetch(url, { method, headers, body: body && JSON.stringify(body) }).catch(() => {
    throw new TransferError('TOO_MANY_FAILURES');
  });
}

async function ask<Answer>(method: string, path: string, body?: object): Promise<Answer> {
  const { address, session } = cloud.get();
  if (!session) throw new TransferError('ACCOUNT_TEMPORARILY_UNAVAILABLE');
  const response = await send(method, address + path, session, body);
  // An empty or unreadable body becomes undefined, so the status alone decides about success.
  const answer = await response.json().catch(() => undefined);
  // The user may have signed out or changed accounts meanwhile. Neither the answer nor a 401 for
  // the old session may touch the new one.
  if (cloud.get().session !== session) throw new TransferError('ACCOUNT_TEMPORARILY_UNAVAILABLE');
  if (response.ok) return answer;
  if (response.status === 401) emit('AuthEvent', invalidToken);
  throw new TransferError(
    answer?.code === 'full' ? 'NO_SPACE_LEFT_ON_ACCOUNT' : 'ACCOUNT_TEMPORARILY_UNAVAILABLE',
  );
}

export async function readCloud() {
  cloud.change(await ask<{ limit: number; files: Item[] }>('GET', '/files'));
  return cloud.get();
}

export const lastSeenCloud = () => readCloud().catch(cloud.get);

export async function upload(files: Item[]): Promise<void> {
  await ask('POST', '/files', { files });
  const known = cloud.get().files;
  // Runs only once the server has accepted the files. Files already known are left out, so a
  // repeated upload adds no duplicates.
  cloud.change({ files: [...known, ...missingFrom(known, files)] });
}

export const readRecentMedia = () => ask<BackupSdkEvents['RecentMediaEvent']>('GET', '/recent');

/** The gateway's token names the cloud that it is good for. */
export async function signIn(token: string): Promise<BackupSdkEvents['AuthEvent']> {
  try {
    // A token that cannot be decoded throws here and ends as a failure without a code.
    const address = String(jwtDecode(token).aud);
    const response = await send('POST', `${address}/session`, token);
    if (response.status === 401) return invalidToken;
    if (!response.ok) return { status: 'failure', error: String(response.status) };
    // Starting from the signed-out state drops the previous account's files.
    cloud.change({ ...signedOut(), address, session: (await response.json()).session });
    await readCloud();
    return { status: 'success' };
  } catch {
    return { status: 'failure' };
  }
}

export function signOut(): void {
  const { address, session } = cloud.get();
  // The phone is signed out at once; the server is told afterwards, and its failure is ignored.
  cloud.change(signedOut());
  if (session) send('DELETE', `${address}/session`, session).catch(() => undefined);
}
