/*
 * Covers the choice of services in one programme, first by a new customer and then by one who has
 * services already. The first answers questions, takes the recommendation and adds to it; the
 * second changes an option and tries to leave before saving. Each journey proves its result on the
 * dashboard, not on the screen where the choice was made.
 */
import { backButton, expect, expectScreen, press, test } from '../journey';
import { openRegistered } from '../registered';

const programme = { carrier: 'sundrel', switches: 'sundrel' };

test('a new customer takes a recommended bundle and finds it on the dashboard', async ({ page }) => {
  await openRegistered(page, { ...programme, os: 'ios' });
  await expectScreen(page, 'Welcome to Sundrel!');
  await press(page, 'Show me how');
  await press(page, "Let's do it");
  await press(page, 'My home');
  await expectScreen(page, "What's important to you?");
  await press(page, 'Continue');
  await press(page, /^Connected Home/);
  await expectScreen(page, "Here's what we recommend:");
  await press(page, 'Continue');
  await press(page, 'Add Safe Wi-Fi');
  await expectScreen(page, '10 points left');
  await press(page, 'Finish');
  await expectScreen(page, "You're all set!");
  await press(page, 'Done');
  await press(page, /^Sundrel/);
  await expectScreen(page, 'Console Care');
  await expect(page.getByRole('button', { name: 'Safe Wi-Fi' })).toBeVisible();
});

test('a customer swaps an option, is warned before losing it, and saves it', async ({ page }) => {
  await openRegistered(page, { ...programme, account: 'cora@example.com', phoneNumber: '2025550103' });
  await press(page, /^Sundrel/);
  await press(page, 'Edit');
  await expectScreen(page, 'Pick Your Services');
  await press(page, 'Options of Cloud Backup');
  await press(page, /^1 TB/);
  await expectScreen(page, 'Select the option you want');
  await press(page, 'Update');
  // The last back button is the one clicked, as a screen beneath can have its own.
  await backButton(page).last().click();
  await expectScreen(page, 'Progress unsaved');
  await press(page, 'Stay');
  await press(page, /^Selected services \(3\)/);
  await expectScreen(page, /locked until/);
  await press(page, 'Finish');
  await press(page, 'Done');
  // The 1 TB was chosen before the attempt to leave, so this shows that Stay kept the unsaved
  // choice and that Finish saved it.
  await expect(page.getByRole('button', { name: 'Cloud Backup 1 TB' })).toBeVisible();
});
