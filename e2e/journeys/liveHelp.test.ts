/*
 * Follows customers to live help while it is open and while it is closed. The first test goes from
 * the highlighted support button through a chat to a call in which the camera is shared, the
 * second books a session in an embedded page, and the third looks for the support button after a
 * restart. Each registers with a phone number of its own.
 */
import { answer, backButton, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('a new user meets the support button, and gets to a person by chat and by call', async ({ page }) => {
  await registerPhone(page, '2025550143', { coachMark: true });
  await expectScreen(page, 'Need help with your device?');
  await page.getByTestId('overlay-cutout').click();
  await expectScreen(page, 'Account and Billing');
  await press(page, 'Tech Support');
  await expectScreen(page, 'Get live help from our experts');

  await press(page, 'Chat');
  await page.getByRole('textbox', { name: 'Message' }).fill('My screen is cracked');
  await press(page, 'Send');
  await expectScreen(page, 'Your plan may cover it');
  await press(page, 'End chat');

  await press(page, 'Call');
  await expectScreen(page, 'You are talking to Maya');
  await press(page, 'Share camera');
  // The wait starts before the answer is given and is awaited after it. The other way round, the
  // request could be gone before anybody listened.
  const consent = page.waitForRequest((request) =>
    /LOGMEIN_CAMERA_SHARE_TERMS/.test(request.postData() ?? ''),
  );
  await answer(page, 'Agree');
  await consent;
  await press(page, 'End call');
});

test('while live help is closed it names its hours, and a session can be booked', async ({ page }) => {
  await registerPhone(page, '2025550130');
  // The bare `mouse.down` and `mouse.up` below name no element and act where the pointer is, so
  // they have to follow this press directly.
  await press(page, 'Live Support');
  // An impatient finger taps twice.
  await page.mouse.down();
  await page.mouse.up();
  await press(page, 'Tech Support');
  await expectScreen(page, 'Hours of Operation');
  // Without `exact`, the name would also match buttons that merely contain the word.
  await expect(page.getByRole('button', { name: 'Call', exact: true })).toBeDisabled();

  await press(page, 'Schedule a session');
  // A frame locator is looked up anew at each use, so it stays good while the embedded page moves
  // on.
  const booking = page.frameLocator('iframe');
  await booking.getByLabel('Wi-Fi').check();
  await booking.getByRole('button', { name: 'Choose a time' }).click();
  await expect(booking.getByText('When shall we call?')).toBeVisible();
  // Back has to step inside the booking, not leave it: the next line picks another topic in the
  // same frame.
  await backButton(page).click();

  await booking.getByLabel('TV or speakers').check();
  await booking.getByRole('button', { name: 'Choose a time' }).click();
  await booking.getByLabel('1 pm to 3 pm').check();
  await booking.getByRole('button', { name: 'Book session' }).click();
  await expect(booking.getByText('Your session is booked')).toBeVisible();
  // The app's own screen must still surround the frame once the session is booked.
  await expectScreen(page, 'Schedule a Session');
});

test('a customer who chose no services gets the default bundle, and with it the support button', async ({
  page,
}) => {
  await registerPhone(page, '2025550135');
  await page.reload();
  await press(page, 'Live Support');
  await expectScreen(page, 'Tech Support');
});
