/*
 * Reads the plan from two sides: one customer looks up a fee and opens the terms, another, with a
 * home plan, sees what is covered.
 */
import { backButton, expect, expectScreen, press, test } from '../journey';
import { openRegistered } from '../registered';

test('a customer looks up a fee and reads the terms of the plan', async ({ page }) => {
  await openRegistered(page);
  await press(page, 'View Your Plan');
  await expectScreen(page, 'Phone Protection');
  await press(page, /Cracked Screen/);
  await expectScreen(page, 'We replace a phone that is gone.');
  // Coverage Documents is pressed on the plan's own screen, so the fee has to be left first.
  await backButton(page).click();
  await press(page, 'Coverage Documents');
  await expectScreen(page, 'Jan. 5, 2024');
  await press(page, /Terms and Conditions/);
  // The terms are in an embedded page, where a search on `page` itself would not find them.
  await expect(page.frameLocator('iframe').getByText(/within sixty days/)).toBeVisible();
});

test('a home customer sees what the plan covers', async ({ page }) => {
  await openRegistered(page, { tenant: 'home', os: 'ios' });
  await press(page, 'View My Benefits');
  await expectScreen(page, 'Unlimited Tech Support');
  await press(page, /Hassle Free Protection/);
  await expectScreen(page, 'Fast, Easy, Claims');
});
