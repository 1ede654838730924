/*
 * Enrols devices that must pass diagnostic tests before they are protected. Each journey starts in
 * the same catalogue and then takes its own way: tests on this phone, a QR code for a tablet, or a
 * text message for another phone. In the last two, a second page in the same browser context plays
 * the other device. Nicknames and numbers are made from the time, since the servers keep what
 * earlier runs left.
 */
import type { Locator, Page } from '@playwright/test';
import jsQR from 'jsqr';
import { expect, expectScreen, fillIn, openMyDevices, press, test } from '../journey';
import { openRegistered } from '../registered';

const customer = { tenant: 'ulmoraTotalDeviceProtection', account: 'cora@example.com' };

/**
 * Stops after the notice about the tests, because what follows depends on the device: a phone
 * brings a question with Yes or No, a tablet its own test screen.
 */
async function chooseFromCatalogue(page: Page, device: string) {
  await openMyDevices(page);
  await press(page, /^Search and add devices/);
  await fillIn(page, { 'eg. Amazon Echo': 'Lumen' });
  await press(page, device);
  await press(page, 'Add Device');
  await expectScreen(page, 'must pass a diagnostic test to get protection');
  await press(page, 'Continue');
}

/** The servers outlive a run, and take each nickname once. */
async function nameDevice(page: Page, kind: string): Promise<string> {
  // The time in milliseconds makes the name new in each run. It is returned so that the caller can
  // look for it on the other device.
  const nickname = `${kind} ${Date.now()}`;
  await expectScreen(page, 'What make and model is your device?');
  await press(page, 'Continue');
  await expectScreen(page, 'Give your device a nickname.');
  await fillIn(page, { 'Device Nickname': nickname });
  await press(page, 'Continue');
  return nickname;
}

/** Reads the code from a picture of the screen, as a camera would. */
async function scan(page: Page, code: Locator): Promise<string | undefined> {
  const picture = (await code.screenshot()).toString('base64');
  // The browser decodes the PNG, and a canvas gives its pixels. They are spread into a plain
  // array, which can be passed back to the test as it is.
  const { data, width, height } = await page.evaluate<{
    data: number[];
    width: number;
    height: number;
  }>(`(async () => {
    const image = await createImageBitmap(await (await fetch('data:image/png;base64,${picture}')).blob());
    const { width, height } = image;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    canvas.drawImage(image, 0, 0);
    return { data: [...canvas.getImageData(0, 0, width, height).data], width, height };
  })()`);
  // jsQR takes four bytes per pixel, in step with the width and height. It gives null when it
  // finds no code, which becomes undefined here.
  return jsQR(Uint8ClampedArray.from(data), width, height)?.data;
}

/**
 * Leaves the app at the result of one pass and one failure, with all three retakes left. Both
 * journeys that use it start from there.
 */
async function failOneOfTwoTests(page: Page) {
  await openRegistered(page, customer);
  await chooseFromCatalogue(page, 'Lumen 5 Smartphone');
  // Yes leads to the tests on this very phone; the journey of the other phone answers No.
  await page.getByRole('radio', { name: 'Yes' }).click();
  await press(page, 'Continue');
  await expectScreen(page, 'Phone diagnostic test');
  await press(page, 'Continue');
  await press(page, 'Pass');
  await press(page, 'Fail');
}

test('this phone is enrolled, after a retake', async ({ page }) => {
  await failOneOfTwoTests(page);
  await press(page, 'Retake Failed Test (3 Left)');
  await press(page, 'Pass');
  await expectScreen(page, 'Your mobile phone passed both tests.');
  await press(page, 'Continue');

  await expectScreen(page, 'Enter your IMEI Number and Tap Continue.');
  await fillIn(page, { 'IMEI Number': '350000050000005' });
  await press(page, 'Continue');
  await nameDevice(page, 'Phone');
  await page.getByText('is now protected.').waitFor();
  await expectScreen(page, 'Would you like to add them now?');
  await press(page, 'Skip for Now');
  // A count of 0 is stricter than being hidden: the question must be gone from the page, not just
  // covered.
  await expect(page.getByText('Would you like to add them now?')).toHaveCount(0);
  await expect(page.getByText('My Devices', { exact: true }).last()).toBeVisible();
  await expect(page.getByText(/^You currently have no devices/)).toHaveCount(0);
});

test('out of retakes, the way leads past the repair options to the dashboard’s own tab', async ({ page }) => {
  await failOneOfTwoTests(page);
  // The button counts down from 3 to 1, and each retake fails. After the third, the repair options
  // are the way on.
  for (const left of [3, 2, 1]) {
    await press(page, `Retake Failed Test (${left} Left)`);
    await press(page, 'Fail');
  }
  await press(page, 'View Repair Options');
  await expectScreen(page, 'We can help.');
  await press(page, 'Done');
  await expect(page.getByRole('tab', { name: /Dashboard/ })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('We can help.')).toHaveCount(0);
});

test('a tablet is enrolled, and takes its tests behind the QR code', async ({ page, context }) => {
  await openRegistered(page, { ...customer, os: 'ios' });
  await chooseFromCatalogue(page, 'Lumen Tab 11 Tablet');
  await expectScreen(page, 'Tablet diagnostic test');
  await press(page, 'Continue');
  await press(page, /^How to find the IMEI number/);
  await expectScreen(page, 'Flip your iPad over.');
  await page.getByTestId('close-button').click();
  await page.getByRole('radio', { name: 'No' }).click();
  await press(page, 'Continue');
  await fillIn(page, { 'Enter Your Serial Number': 'DMP 7Q2' });
  await press(page, 'Continue');
  // The wait starts before the steps that lead to the request and is awaited after them, so a
  // quick response can't be missed.
  const answer = page.waitForResponse(
    (response) => !!response.request().postData()?.includes('CreateWebDiagnosticsUrl'),
  );
  const nickname = await nameDevice(page, 'Tablet');
  await expectScreen(page, 'Scan the QR Code with Your Tablet');
  const link = (await (await answer).json()).data.createWebDiagnosticsUrl.diagnosticsUrl;
  // The text read from the picture must be the very link that the server gave.
  expect(await scan(page, page.getByTestId('qr-code'))).toBe(link);

  const tablet = await context.newPage();
  await tablet.goto(link);
  await expectScreen(tablet, nickname);
  const photo = { name: 'screen.png', mimeType: 'image/png', buffer: await tablet.screenshot() };
  await tablet.getByLabel('Photo').setInputFiles(photo);
  await press(tablet, 'Submit');
  await expectScreen(tablet, 'The touch screen test failed');
  // The first photo was sent with no square touched and failed. The same photo passes once each
  // square has been clicked, so the squares decide the result.
  for (const square of await tablet.getByRole('checkbox').all()) await square.click();
  await tablet.getByLabel('Photo').setInputFiles(photo);
  await press(tablet, 'Submit');
  await expectScreen(tablet, `${nickname} is protected`);
});

test('another phone is invited, and takes its tests behind the link', async ({ page, context }) => {
  // Makes ten digits: 202, the last five of the time, and 60. A time that ends in 12345 gives
  // 2021234560.
  const number = `202${String(Date.now()).slice(-5)}60`;
  await openRegistered(page, customer);
  await chooseFromCatalogue(page, 'Lumen 5 Smartphone');
  await page.getByRole('radio', { name: 'No' }).click();
  await press(page, 'Continue');
  await fillIn(page, { 'Mobile Number': `+1${number}` });
  await press(page, 'Send Message');
  await expectScreen(page, 'A text message with the link to start the tests has been sent');

  const invited = await context.newPage();
  // The page is opened by an address made from the number, in place of a tap on the link in the
  // message.
  await invited.goto(`/backend/pages/test/sms-${number}`);
  for (const square of await invited.getByRole('checkbox').all()) await square.click();
  const photo = { name: 'screen.png', mimeType: 'image/png', buffer: await invited.screenshot() };
  await invited.getByLabel('Photo').setInputFiles(photo);
  await press(invited, 'Submit');
  await expectScreen(invited, `Phone ${number} is protected`);
});
