// @tenant ulmoraTotalDeviceProtection @system android
import { phone } from '@/platform/phone/phone';
import type { PickedFile } from '@/platform/pickers';
import { currentRoute, goBack, goTo, openApp, press, screen, servers, settled, state } from '@/testing/app';

/**
 * The content only has to be present: for a picture it isn't looked into before the upload.
 */
const photo = { fileName: 'receipt.jpg', type: 'image/jpeg', fileSize: 3, base64: 'AAAA' };
/**
 * Two dots and capitals in the name show that the extension is what follows the last dot, and that
 * its case doesn't matter.
 */
const pdf = { fileName: 'scan.final.PDF', type: 'application/pdf', fileSize: 8, base64: btoa('%PDF-1.4') };
const issue = 'There’s an issue with your file.';
const tooLarge = 'File size was too large. Try again.';

/**
 * Takes the id from the store, so the devices must have been loaded before.
 */
const openReceipt = (index = 0) =>
  goTo('PurchaseReceiptScreen', { deviceId: state().homeDeviceInventory.device.devices[index]?.id });

// Each test starts on the receipt screen of the first device, which has no receipt yet.
beforeEach(async () => {
  await openApp({ registered: true, via: 'MyDevicesStackNavigator' });
  await openReceipt();
});

/**
 * The file is prepared before the presses, since the picker is called as soon as its row is
 * pressed.
 */
async function choose(file: Partial<PickedFile>, source = 'Upload a File') {
  phone.pickers.willPick(file);
  await press('Choose a File');
  await press(source);
}

/**
 * The first press opens the question, the second confirms it under the same label. The pattern's
 * `\s+` allows for the line break in the text.
 */
async function upload() {
  await press('Upload');
  expect(screen.getByText(/You cannot\s+edit or delete/)).toBeOnTheScreen();
  await press('Upload');
}

/**
 * Going back drops the chosen file, so the receipt has to come from the server the next time.
 */
async function reopen() {
  await goBack();
  await openReceipt();
}

// Without a name the extension comes from the media type: `image/jpeg` gives `jpeg`, which returns
// in the data address below.
test('a photo without a name is taken, uploaded, and fetched again', async () => {
  await choose({ ...photo, fileName: undefined }, 'Take a Picture');
  await upload();
  expect(screen.getByText('Receipt added successfully.')).toBeOnTheScreen();
  // Right after the upload the chosen file is still shown, so nothing needs to be fetched.
  expect(servers.sent('deviceReceipt')).toEqual([]);

  await reopen();
  expect(screen.getByText(/^Uploaded: [A-Z][a-z]+ \d\d?, \d{4}$/)).toBeOnTheScreen();
  // A stored receipt can't be replaced, so the button is gone.
  expect(screen.queryByText('Upload')).toBeNull();
  await press('View');
  expect(screen.getByLabelText('Purchase Receipt').props.source).toEqual({
    uri: 'data:image/jpeg;base64,AAAA',
  });
  expect(currentRoute().name).toBe('PurchaseReceiptFullScreenPreview');
});

test('a stored PDF, in any letter case, opens the viewer once', async () => {
  await choose(pdf);
  await upload();
  // The extension is sent as written, in capitals; only comparisons ignore the case.
  expect(servers.sent('uploadDeviceReceipt')).toMatchObject([
    { variables: { input: { extension: 'PDF', image: pdf.base64 } } },
  ]);
  await reopen();
  // The viewer has opened without a press, because the fetched receipt is a PDF.
  expect(currentRoute()).toMatchObject({
    name: 'PdfViewerScreen',
    params: { data: { content: pdf.base64 } },
  });
  // Coming back must not open it again, or the user could never leave the viewer.
  await goBack();
  expect(currentRoute().name).toBe('PurchaseReceiptScreen');
  expect(screen.getByText('Purchase Receipt PDF')).toBeOnTheScreen();

  // Holds the answer until the user has left: a PDF that arrives late must not open the viewer
  // over another screen.
  const release = servers.hold('deviceReceipt');
  await reopen();
  await goBack();
  await settled(release);
  expect(currentRoute().name).not.toBe('PdfViewerScreen');
});

// The limit itself is already too large: 5,999,999 bytes pass and 6,000,000 don't. An unknown size
// counts as 0 and passes. The PDF only by name has a fitting extension and media type, so just its
// content gives it away.
test.each<[string, Partial<PickedFile>, string | null]>([
  ['just small enough', { ...photo, fileSize: 5_999_999 }, null],
  ['of unknown size', { ...photo, fileSize: undefined }, null],
  ['at the limit', { ...photo, fileSize: 6_000_000 }, tooLarge],
  ['a large PDF', { ...pdf, fileSize: 7_000_000 }, tooLarge],
  ['unreadable', { ...pdf, base64: undefined }, issue],
  ['a PDF only by name', { ...pdf, base64: 'AAAA' }, issue],
  ['neither picture nor PDF', { ...photo, fileName: 'notes.txt', type: 'text/plain' }, issue],
])('a file that is %s', async (_, file, problem) => {
  await choose(file);
  // Looking for both texts shows also that the other message is absent.
  expect([issue, tooLarge].filter((text) => screen.queryByText(text))).toEqual(problem ? [problem] : []);
  expect(screen.getByRole('button', { name: 'Upload', disabled: problem !== null })).toBeOnTheScreen();
  await press('Cancel');
  expect(screen.getByText('Choose a File')).toBeOnTheScreen();
});

test('a read that fails leaves no copy behind', async () => {
  // Android reads a copy in the cache, which has to go even when the read throws.
  phone.fail('FileSystem.readFile', new Error('Unreadable'));
  await choose(pdf);
  expect(screen.getByText(issue)).toBeOnTheScreen();
  expect(phone.files.paths().filter((path) => path.endsWith('temp_file'))).toEqual([]);
});

test('a refused camera, or a picker without a choice, leaves the sheet open', async () => {
  // No file is prepared yet, so the gallery comes back without a choice.
  await press('Choose a File');
  await press('Image from Gallery');
  // Now a photo is ready, so only the refused permission can keep it from being taken.
  phone.pickers.willPick(photo);
  phone.permissions.prepareAnswer('android.permission.CAMERA', 'refuse');
  await press('Take a Picture');
  expect(screen.getByText('Upload a File')).toBeOnTheScreen();
  expect(screen.queryByText('Review Your Receipt')).toBeNull();
});

test('a failed upload says so and keeps the file; the next file isn’t blamed', async () => {
  // The request fails, which leaves the shared upload status at an error.
  servers.cutOff.add('uploadDeviceReceipt');
  await choose(pdf);
  await upload();
  expect(screen.getByText('Upload Failed')).toBeOnTheScreen();
  expect(screen.getByText(pdf.fileName)).toBeOnTheScreen();
  // Cancelling drops the file but not that status. The next file was never sent, so the failure
  // must not show for it.
  await press('Cancel');
  await choose(photo, 'Image from Gallery');
  expect(screen.queryByText('Upload Failed')).toBeNull();
});

test('a receipt that can’t be fetched can be asked for again', async () => {
  await choose(photo);
  await upload();
  // Cut off only after the upload, so that the receipt exists but can't be fetched.
  servers.cutOff.add('deviceReceipt');
  await reopen();
  // The date goes with a picture on show, so it is absent though the device has a receipt.
  expect(screen.queryByText(/^Uploaded/)).toBeNull();
  servers.cutOff.clear();
  await press('Try Again');
  expect(screen.getByText(/^Uploaded/)).toBeOnTheScreen();
});

// The spinner has to end in each case: for a document that opens, for one that is missing, and for
// a file address, which ends in the error text.
test.each([
  ['http://127.0.0.1/pages/electronic-consent.pdf', true],
  ['http://127.0.0.1/pages/missing.pdf', false],
  ['file:///data/secret.pdf', false],
])('the viewer stops waiting for %s', async (content, isShown) => {
  await goTo('PdfViewerScreen', { data: { type: 'URL', content }, loadWithSpinner: true });
  // `isShown` is true just where the error text is absent.
  expect(screen.queryByText('This document couldn’t be opened.') === null).toBe(isShown);
  expect(screen.queryByRole('progressbar')).toBeNull();
});
