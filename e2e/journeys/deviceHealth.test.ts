/*
 * Enters the app from outside, by a link and by notices, and follows each to its end: a permission
 * granted in the phone's settings, a battery's symptoms, a setting that support asks to change.
 * The app is left before each notice is raised, and pressing the notice brings the user back.
 */
import { answer, drive, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('the user allows usage access in the phone’s settings and finds the set-up complete', async ({
  page,
}) => {
  await registerPhone(page);
  await drive(page, "openLink('quenby://home/home/alerts/usage_access_permission')");
  await expectScreen(page, 'Turn on Usage Access to set up app usage alerts');
  await press(page, 'Open Usage Access');
  await page.getByRole('checkbox', { name: 'Usage access' }).check();
  await press(page, 'Back to Quenby Mobile');
  await expectScreen(page, 'Setup Complete!');
  await press(page, 'Done');
  await expect(page.getByText('Setup Complete!')).toBeHidden();
});

test('notices lead to a battery’s symptoms and to support’s question', async ({ page }) => {
  await registerPhone(page);
  await drive(page, 'leaveApp()');
  await drive(page, 'metricsDebug.triggerBatteryPerformanceAlert()');
  await press(page, /Battery performing poorly/);
  await expectScreen(page, '3 symptoms were detected');

  // The extras travel as a string inside the message, so they are stringified here and once more
  // with the whole of it.
  const extras = JSON.stringify({ key: 'bluetooth', value_type: 'Boolean', raw_value: 1 });
  await drive(page, 'leaveApp()');
  await drive(page, `push(${JSON.stringify({ data: { type: 'ChangeSettingCommand', extras } })})`);
  await press(page, /Remote settings change/);
  await expect(page.getByRole('alertdialog')).toContainText('requesting to turn Bluetooth ON.');
  await answer(page, 'Allow');
  // Polling gives the change time to arrive after Allow. The raw value 1 must end up as the
  // phone's setting, and other settings are not compared.
  await expect
    .poll(() => page.evaluate('phone.deviceAdmin.state()'))
    .toMatchObject({ settings: { bluetooth: 1 } });
});
