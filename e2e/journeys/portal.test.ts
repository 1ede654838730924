/*
 * Signs a home customer in, follows a claim, and then opens the account portal, which is an
 * embedded page. The contract opens from the portal, and Back has to return to the portal still
 * signed in.
 */
import { answer, backButton, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';

test('a home customer follows a claim, and reads the contract in the portal without a new sign-in', async ({
  page,
}) => {
  await openApp(page, { tenant: 'home' });
  await press(page, 'trelmoor');
  await press(page, 'I Have an Account');
  await agree(page);
  await fillIn(page, { Email: 'hana@example.com', Password: 'Rainy-Day7!', 'Phone Number': '2025550105' });
  await press(page, 'Continue');
  await answer(page, 'Allow');

  await expectScreen(page, 'My Plan');
  await press(page, /CLAIM #5520417/);
  await expectScreen(page, 'Your claim is in progress');
  await backButton(page).click();

  await press(page, 'Manage My Account');
  // Restricted to the visible frame, so a hidden one cannot be taken for the portal.
  const portal = page.frameLocator('iframe:visible');
  await expect(portal.getByText('Hana Okafor')).toBeVisible();
  await expectScreen(page, /portal\/account/);
  await portal.getByRole('button', { name: 'Open my contract' }).click();
  // Looked up on the page and not in the portal, because the contract is shown outside that frame.
  await expect(page.getByTestId('contract')).toBeVisible();
  await backButton(page).click();
  // The name shows again with no credentials entered in between.
  await expect(portal.getByText('Hana Okafor')).toBeVisible();
});
