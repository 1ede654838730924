// @system android
import { COMPANION_APP_URL } from '@/config/environment';
import { addBackupSdkListener, BackupSdk, type TransferEvent } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { settled, startApp } from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { getSNCRToken } from './getSNCRToken';

/**
 * The tests act through `BackupSdk` and read the outcome from here.
 */
const sdk = phone.backupSdk;
/**
 * `../` climbs one directory from the page's address. With a base path of `/a/b/`, "files" becomes
 * `/a/files`; without the final slash it would be `/files`.
 */
const cloudUrl = (path: string) => new URL(`../${path}`, COMPANION_APP_URL);

/**
 * Listens before it starts, so that no early event is missed, and returns the last event heard. A
 * fresh mock for each call keeps the events of earlier runs out of the answer.
 */
async function restore(): Promise<TransferEvent | undefined> {
  const heard = jest.fn();
  addBackupSdkListener('RestoreEvent', heard);
  await settled(BackupSdk.startRestore);
  return heard.mock.lastCall?.[0];
}

test('the sign-in token is kept nowhere, and opens no files by itself', async () => {
  const { client } = await startApp({ account: 'cora@example.com' });
  const token = await getSNCRToken();
  // `getSNCRToken` answers null instead of throwing, so this makes sure there is a token to search
  // for. The next check looks through the Apollo cache, which the mutation's `no-cache` policy
  // bypasses.
  expect(token).toBeTruthy();
  expect(JSON.stringify(client.extract())).not.toContain(token);
  const response = await fetch(cloudUrl('files'), { headers: { authorization: `Bearer ${token}` } });
  expect(response.status).toBe(401);
});

test('another account has nothing of Cora’s', async () => {
  await startApp({ account: 'dan@example.com' });
  await setUpBackup();
  expect(await BackupSdk.isRestoreAvailable()).toBe(false);
});

test.each([
  ['Rainy-Day7!', true],
  ['wrong', false],
])('the companion page with the password %s shows the backup: %s', async (password, isShown) => {
  const body = new URLSearchParams({ email: 'cora@example.com', password }).toString();
  const page = await (await fetch(COMPANION_APP_URL, { method: 'POST', body })).text();
  expect(page.includes('Your backup')).toBe(isShown);
});

describe('on a new phone', () => {
  beforeEach(async () => {
    await startApp({ account: 'cora@example.com' });
    await setUpBackup(['PHOTO']);
  });

  // The first run fails because messages are enabled without the role. Two runs follow once it is
  // granted, yet the counts are 36 + 42 = 78 photos and 85 + 130 = 215 messages, so the second
  // added nothing. Videos weren't enabled and stay at 4.
  test('a restore adds what is missing, once; messages need the SMS role', async () => {
    for (const type of ['PHOTO', 'MESSAGE'] as const) await BackupSdk.enableDataTypeForRestore(type, true);
    expect(await restore()).toEqual({ state: 'FAILED', error: 'PERMISSION_NOT_GRANTED' });
    await settled(BackupSdk.setDefaultSMSApplication);
    await restore();
    expect(await restore()).toMatchObject({ state: 'COMPLETE' });
    expect(sdk.onPhone()).toMatchObject({ PHOTO: 36 + 42, MESSAGE: 85 + 130, VIDEO: 4 });
  });

  // The settings are cached before they are changed to contacts only, without the Wi-Fi limit.
  // After the run, photos and the Wi-Fi limit are back.
  test('the cloud’s contacts replace the phone’s, and the settings come back', async () => {
    await BackupSdk.cacheSettingsForContactsRestore(['PHOTO']);
    await BackupSdk.enableDataTypeForBackup('PHOTO', false);
    await BackupSdk.enableDataTypeForBackup('CONTACT', true);
    await BackupSdk.enableBackupOnWifiOnly(false);
    await settled(BackupSdk.startBackup);
    expect(sdk.onPhone().CONTACT).toBe(74);
    expect(sdk.state()).toMatchObject({ forBackup: ['PHOTO'], isWifiOnly: true });
  });
});
