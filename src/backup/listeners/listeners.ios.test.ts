// @system ios
import { BackupSdk, type TransferState } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { ignore } from '@/services/helpers/ignore';
import { openApp, settled, tracked } from '@/testing/app';
import { restoreContacts } from '../restore/contacts/contactsRun';

const shown = () => phone.localNotices.shown().map(({ message }) => message);
/**
 * Emits what the native SDK would send, and waits for the app to settle so that the notice can be
 * read right after.
 */
const report = (name: 'BackupEvent' | 'RestoreEvent', state: TransferState) =>
  settled(() => phone.backupSdk.emit(name, { state }));
const appGoes = (state: 'active' | 'background') => settled(() => phone.appState.change(state));

beforeEach(async () => {
  await openApp({ registered: true });
  phone.setPermission('notifications', 'granted');
});

test('the notice stands exactly while a transfer runs in the background', async () => {
  await report('BackupEvent', 'IN_PROGRESS');
  await appGoes('background');
  // A second progress report while the notice stands must not post it again, hence the single
  // tracked event below.
  await report('BackupEvent', 'IN_PROGRESS');
  expect(shown()).toEqual([expect.stringMatching(/open to continue backing up your memories$/)]);
  expect(tracked('Notification sent')).toHaveLength(1);
  await report('BackupEvent', 'COMPLETE');
  expect(shown()).toEqual([]);

  await appGoes('active');
  // A restore in the foreground shows nothing; the notice comes with the move to the background
  // alone, without a further report from the SDK.
  await report('RestoreEvent', 'IN_PROGRESS');
  expect(shown()).toEqual([]);
  await appGoes('background');
  expect(shown()).toEqual([expect.stringContaining('restoring')]);
  await appGoes('active');
  expect(shown()).toEqual([]);
});

test('a restore of contacts, which the SDK reports as a backup, is called a restore', async () => {
  // The stub keeps the SDK from running a real transfer, so the test reports the progress itself.
  // The kind must come from the contacts run, as the event is a BackupEvent.
  jest.spyOn(BackupSdk, 'startBackup').mockResolvedValue();
  await settled(() => void restoreContacts(ignore));
  await report('BackupEvent', 'IN_PROGRESS');
  await appGoes('background');
  expect(shown()).toEqual([expect.stringContaining('restoring')]);
});
