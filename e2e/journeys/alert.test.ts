/*
 * Follows one battery notice from the moment it is raised to the end of the survey that comes
 * after it. The alert is raised and the app left by commands, and from there the journey goes by
 * what is on screen: notice, alert, settings, question, rating, thanks.
 */
import { answer, drive, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('a notice leads to its alert, and after the quick fix the app asks how it does', async ({ page }) => {
  const battery = {
    code: 'APP_BATTERY_CONSUMPTION',
    data: { app_name: 'Streamly', app_package_name: 'com.example.streamly', percent_drop_by_app: 23 },
  };
  await registerPhone(page);
  // JSON.stringify turns the alert into a literal inside the expression, so quotes in its data
  // can't break it.
  await drive(page, `raiseAlerts([${JSON.stringify(battery)}])`);
  await drive(page, 'leaveApp()');
  await press(page, /Streamly is draining your battery/);
  await expectScreen(page, 'App using the most power');
  await press(page, 'Open Settings');
  await press(page, 'Back to Quenby Mobile');
  await expect(page.getByText('Enjoying Quenby Mobile?')).toBeVisible();
  await answer(page, 'Not Now');

  await expectScreen(page, /How likely are you to recommend/);
  // End takes a slider to its maximum, so no number of steps is assumed.
  await page.getByRole('slider').press('End');
  await press(page, 'Next');
  await expectScreen(page, 'Why did you give this rating?');
  await page.getByRole('textbox').fill('It found the app that drained my battery.');
  await press(page, 'Submit');
  await expectScreen(page, 'Thank you for the feedback!');
  await press(page, 'Close');
  await expect(page.getByText('Thank you for the feedback!')).toBeHidden();
});
