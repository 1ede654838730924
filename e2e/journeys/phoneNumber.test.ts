import { expect, expectScreen, openApp, test } from '../journey';

test('a new phone comes from the choice of partner to its dashboard with one phone number', async ({
  page,
}) => {
  await openApp(page, { tenant: 'qb3', os: 'android' });
  await expectScreen(page, 'Who referred you?');
  await page.getByRole('button', { name: 'Arvolt' }).click();
  await expectScreen(page, 'Our users love Quenby Mobile!');
  await page
    .getByRole('button', { name: 'Let’s Get Started!' })
    .or(page.getByRole('button', { name: "Let's Get Started!" }))
    .click();

  await expectScreen(page, 'We want you to understand how we handle your data.');
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await page.getByRole('button', { name: 'Agree & Continue' }).click();

  await page.getByText('None of the above').click();
  await expectScreen(page, 'What’s your phone number?');
  const number = page.getByRole('textbox', { name: 'Phone Number' });
  await number.fill('2025550185');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expectScreen(page, /went wrong|could not|try again/i);
  await expect(number).toHaveValue(/0185$/);

  await number.fill('2025550143');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expectScreen(page, 'How can we help you?');
  await expect(page.getByText('Device Help')).toBeVisible();

  await page.reload();
  await expect(page.getByText('How can we help you?')).toBeVisible();
});
