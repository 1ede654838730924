/*
 * Follows a customer from the welcome through a ready-made bundle, which is edited and activated,
 * to the tools tab, where the chosen service must turn up.
 */
import { expect, expectScreen, press, test } from '../journey';
import { openRegistered } from '../registered';

test('a customer of the experiment chooses services, and finds them among the tools', async ({ page }) => {
  const box = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await openRegistered(page, { phoneNumber: '2025550190', os: 'ios' });
  await expectScreen(page, 'Welcome to Sundrel!');
  await press(page, 'Get Started');
  await expectScreen(page, "What's your preference?");
  await press(page, /Most Popular Bundle/);
  await expectScreen(page, '20 credits remaining');
  await press(page, 'View and Edit Selection');
  await box('Quenby Cloud (50 GB)').click();
  // The bundle leaves 20 credits; adding the cloud service takes 5 of them, so 15 of the 100
  // remain.
  await expectScreen(page, '15 of 100 credits remaining');
  await press(page, 'Activate My Perks');

  await page.getByRole('tab', { name: /Tools/ }).click();
  await expectScreen(page, 'Selected Services');
  await expect(page.getByRole('button', { name: /Quenby Cloud \(50 GB\)/ })).toBeVisible();
});
