/*
 * Looks at the device tab in two hard cases: content that fails to load at first, and a screen
 * only 360 pixels wide.
 */
import { expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';
import { openRegistered } from '../registered';

test('the device tab says when its content didn’t load, and loads it on a second try', async ({ page }) => {
  await registerPhone(page);
  // Only the request that names this query is aborted. The others go through, so the tab opens and
  // just the manuals fail.
  await page.route('**/content/graphql', (route) =>
    route.request().postData()?.includes('LinkedManualContentItemsQuery') ? route.abort() : route.continue(),
  );
  await page.getByText('My Device', { exact: true }).click();
  await expectScreen(page, /An issue with loading User Manuals/);

  // The route must go before the second try, or that would be aborted too.
  await page.unrouteAll();
  await press(page, 'Try Again');
  await expectScreen(page, 'Lifestyle Content');
  await expect(page.getByRole('search', { name: 'What do you need help with?' })).toBeVisible();
});

test('a narrow phone shows everything that the device tab offers about claims', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await openRegistered(page);
  await page.getByRole('tab', { name: /My Device/ }).click();
  await expect(page.getByRole('button', { name: 'View Coverage' })).toBeInViewport({ ratio: 1 });
});
