/*
 * Steps that browser tests share to get through the secure backup: from the tools tab to its
 * welcome, through its sign-in, and past the permissions of either system. They build on each
 * other, and each expects the screen on which the one before it ends.
 */
import type { Page } from '@playwright/test';
import { answer, expect, expectScreen, fillIn, press } from './journey';

/**
 * Several buttons of one name can be visible at once; the last in the document is taken.
 */
const shown = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/**
 * Takes a phone that was registered by its number through the tools tab and an account, to the backup's welcome.
 * The password is that of the seeded accounts.
 */
export async function openBackupWelcome(page: Page, email: string, { isNew = false } = {}): Promise<void> {
  await page.getByRole('tab', { name: /Tools/ }).click();
  await press(page, /^Secure Backup/);
  await expectScreen(page, /Keep your irreplaceable memories/);
  await press(page, "Let's Get Started");
  if (isNew) await fillIn(page, { 'First Name': 'Ada', 'Last Name': 'Moss' });
  else await press(page, 'I Have An Account');
  // Waits for the next form's own button, so that the email and password aren't typed before that
  // form is there.
  await expect(shown(page, isNew ? 'Create Account' : 'Continue')).toBeVisible();
  await fillIn(page, { Email: email, Password: 'Rainy-Day7!' });
  await shown(page, isNew ? 'Create Account' : 'Continue').click();
  await expect(page.getByText('Here are the next steps:')).toBeVisible();
}

/** And on through the backup's own sign-in, to the first permission screen. */
export async function signInToBackup(page: Page, email: string, { isNew = false } = {}): Promise<void> {
  await openBackupWelcome(page, email, { isNew });
  await shown(page, isNew ? 'Set Up Secure Backup' : 'Next').click();
}

export async function allowAllOnAndroid(page: Page): Promise<void> {
  await expectScreen(page, 'Secure Backup requires additional permissions.');
  await shown(page, 'Next').click();
  // The number of permission dialogs isn't fixed here. Each try answers at most one, then fails
  // unless the file access screen has come, which starts the next try 100 ms later, for up to 15
  // seconds.
  await expect(async () => {
    if (await page.getByRole('alertdialog').isVisible()) await answer(page, 'Allow');
    expect(await page.getByText('All File Access').isVisible()).toBe(true);
  }).toPass({ intervals: [100], timeout: 15_000 });
  await expectScreen(page, 'All File Access');
  await press(page, 'Allow');
  await page.getByRole('checkbox', { name: 'All files access' }).check();
  await press(page, /^Back to /);
}

export async function allowAllOnIOS(page: Page): Promise<void> {
  // Entries count from 0 while the screens count from 1, so the first pass expects "Step 1 of 2".
  for (const [step, button] of ['Enable Media Permission', 'Enable Contacts Permission'].entries()) {
    await expectScreen(page, `Step ${step + 1} of 2`);
    await press(page, button);
    await answer(page, 'Allow');
  }
}
