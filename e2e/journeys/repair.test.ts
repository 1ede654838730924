/*
 * Covers repair customers: how they are recognised by two numbers, and how they test the parts of
 * a phone. The first test corrects a pair of numbers that has no record. The second finishes one
 * part without a fault, leaves another with a failed and a skipped test, and checks that these
 * results outlast both Back and a restart.
 */
import { answer, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';
import { openRegistered } from '../registered';

test('a repair customer is known by plan and invoice number', async ({ page }) => {
  await openApp(page, { tenant: 'tolvendVistrel' });
  await expectScreen(page, 'Diagnose Phone Issues');
  await press(page, 'Continue');
  await agree(page);
  await expectScreen(page, 'This app requires contact information');
  await answer(page, 'Continue');

  // This plan number has no record, so the pair is refused although the invoice number is the one
  // that works below.
  await fillIn(page, { 'Vistrel Number': '000000000000', 'Invoice Number': '5554443' });
  await press(page, 'Submit');
  await answer(page, 'Allow');
  await expectScreen(page, 'Record not found');
  await press(page, 'Got it');
  await expectScreen(page, "What's your Vistrel number and invoice number?");
  // The invoice number must survive the refusal, as only the plan number is typed again.
  await expect(page.getByRole('textbox', { name: 'Invoice Number' })).toHaveValue('5554443');
  await fillIn(page, { 'Vistrel Number': '011122273280' });
  await press(page, 'Submit');
  await expectScreen(page, 'What issue is your device experiencing?');
});

test('a repair customer tests two parts, and comes back to the one with a fault', async ({ page }) => {
  await openRegistered(page, { tenant: 'tolvendVistrel' });
  // The question about notifications can come after the first run has left the screen.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Allow', exact: true }), (allow) =>
    allow.click(),
  );
  await press(page, 'Connectivity');
  await expectScreen(page, 'Bluetooth test');
  await press(page, 'Start Test');
  await expectScreen(page, 'Step 1 of 2');
  // One verdict for each of the two steps.
  await press(page, 'Pass');
  await press(page, 'Pass');
  await expectScreen(page, 'Your connectivity is in good working order.');
  await press(page, 'Diagnose Other Device Issues');
  // The part that passed is now listed apart from those still to be tested.
  await expectScreen(page, 'These items are in good working condition:');

  await press(page, 'Camera');
  await press(page, 'Start Test');
  // One failed and one skipped test give the camera an entry under both headings checked below.
  // Skipping has to be confirmed, failing does not.
  await press(page, 'Fail');
  await press(page, 'Skip');
  await expectScreen(page, 'If you cancel the Back Camera Test');
  await answer(page, 'Yes');
  await expectScreen(page, 'Your camera seems to have some issues.');
  await page.goBack();
  await expectScreen(page, 'Failed Tests:');
  // The part opens on its results, and does not offer to start from the beginning.
  await expect(page.getByTestId('start-test-btn')).toBeHidden();
  // The results must come from storage here, as a reload clears what the page held in memory.
  await page.reload();
  await expectScreen(page, 'Skipped Tests:');
});
