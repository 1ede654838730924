import { answer, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';

test('a repair customer is known by plan and invoice number', async ({ page }) => {
  await openApp(page, { tenant: 'tolvendVistrel' });
  await expectScreen(page, 'Diagnose Phone Issues');
  await press(page, 'Continue');
  await agree(page);
  await expectScreen(page, 'This app requires contact information');
  await answer(page, 'Continue');

  await fillIn(page, { 'Vistrel Number': '000000000000', 'Invoice Number': '5554443' });
  await press(page, 'Submit');
  await answer(page, 'Allow');
  await expectScreen(page, 'Record not found');
  await press(page, 'Got it');
  await expectScreen(page, "What's your Vistrel number and invoice number?");
  await expect(page.getByRole('textbox', { name: 'Invoice Number' })).toHaveValue('5554443');
  await fillIn(page, { 'Vistrel Number': '011122273280' });
  await press(page, 'Submit');
  await expectScreen(page, 'ServiceRepairDiagnostic');
});
