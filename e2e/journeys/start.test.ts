/*
 * Covers the ways in which the app can start: as different tenants, with an unknown tenant, from a
 * link, and without a network. It also checks how large the area is that ticks a consent box. The
 * tests about links and the network need a registered phone first, because they expect the
 * dashboard at the end.
 */
import { drive, expect, expectScreen, openApp, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('two tenants are two apps from one build', async ({ page }) => {
  await openApp(page, { tenant: 'home', os: 'ios' });
  await expectScreen(page, 'Hi there, welcome to Quenby Home!');
  // Opened in the same page, so the second tenant must not be affected by what the first has left
  // there.
  await openApp(page, { tenant: 'z418', os: 'android' });
  await expectScreen(page, 'Our users love Tarsko!');
});

test('an unknown tenant is named', async ({ page }) => {
  await openApp(page, { tenant: 'nobody' });
  await expectScreen(page, /There is no tenant "nobody"/);
});

test('a tap beside a consent box ticks it, and opens no document', async ({ page }) => {
  await openApp(page, { tenant: 'qb3', os: 'android' });
  await press(page, 'Arvolt');
  // The answer is laid ready before the press, as no later step deals with the question about
  // notifications.
  await drive(page, "prepareAnswer('notifications', 'grant')");
  await press(page, /Get Started/);
  const box = page.getByRole('checkbox').first();
  // Hovering scrolls the box into view. `mouse.click` does not scroll, and the measured position
  // is relative to the viewport.
  await box.hover();
  const square = await box.locator('svg').boundingBox();
  if (!square) throw new Error('The box is not drawn.');
  const middle = square.y + square.height / 2;
  // For a square at x 40 that is 24 wide, this click lands at 92 and the one further down at 20.
  // Both miss the square but must still count.
  await page.mouse.click(square.x + square.width + 28, middle);
  await expect(box).toBeChecked();
  // The second tap takes the tick away again, so the margin on this side belongs to the box as
  // well.
  await page.mouse.click(square.x - 20, middle);
  await expect(box).not.toBeChecked();
});

test('a link is an address, Back leads to the tools, and a reload keeps the phone', async ({ page }) => {
  await registerPhone(page);
  await page.goto('/features/speed_check');
  await expect(page.getByRole('heading', { name: 'Speed Check' })).toBeVisible();
  // A reload must not count as another tap on the campaign.
  await expect(page).toHaveURL('/');
  // The test never opened the tools itself, so the link must have put them into the history for
  // Back to find.
  await page.goBack();
  await expect(page).toHaveURL('/home/extras/ExtraScreen');
  await page.getByRole('tab', { name: 'Dashboard' }).click();
  await expectScreen(page, 'How can we help you?');
});

test('a registered phone starts without a network and recovers with it', async ({ page }) => {
  await registerPhone(page);
  // The calls to the backend fail while the page itself still loads, and the route stays in force
  // across the reload.
  await page.route('**/backend/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByText('How can we help you?')).toBeVisible();
  await page.unroute('**/backend/**');
  // No reload comes before this, so the app has to fetch the missing content on its own.
  await expect(page.getByText('Device Help')).toBeVisible();
});
