/*
 * Brings a new phone from the choice of partner to the dashboard. One number is refused and the
 * next accepted, and a reload shows that the phone stays registered.
 */
import { expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';

test('a new phone comes from the choice of partner to its dashboard with one phone number', async ({
  page,
}) => {
  await openApp(page, { tenant: 'qb3' });
  await expectScreen(page, 'Who referred you?');
  await press(page, 'Arvolt');
  await expectScreen(page, 'Our users love Quenby Mobile!');
  await press(page, /Get Started/);
  await agree(page);

  await page.getByText('None of the above').click();
  await fillIn(page, { 'Phone Number': '2025550185' });
  await press(page, 'Submit');
  await expectScreen(page, /went wrong|could not|try again/i);
  // The refused number must stay in the field. Only its last four digits are compared, so the
  // field may format the rest.
  await expect(page.getByRole('textbox', { name: 'Phone Number' })).toHaveValue(/0185$/);

  await fillIn(page, { 'Phone Number': '2025550143' });
  await press(page, 'Submit');
  await expectScreen(page, 'How can we help you?');
  await expect(page.getByText('Device Help')).toBeVisible();

  // The dashboard must come back without any of the steps above.
  await page.reload();
  await expect(page.getByText('How can we help you?')).toBeVisible();
});
