import { answer, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';

test('a trade-in starts with how it works and with an account that may have the credit', async ({ page }) => {
  const enter = (number: string, repeated = number) =>
    fillIn(page, { 'Mobile Number': number, 'Confirm Your Mobile Number': repeated });

  await openApp(page, { tenant: 'brelvin' });
  await expectScreen(page, 'Get an estimate');
  await press(page, 'Next');
  await expectScreen(page, 'Receive your credit');
  await press(page, 'Continue');
  await agree(page);

  await enter('2025550184', '2025550148');
  await press(page, 'Submit');
  await expectScreen(page, "The mobile number didn't match");
  await answer(page, 'cancel');
  await enter('2025550184');
  await press(page, 'Submit');
  await expectScreen(page, 'Trade-In Unavailable');
  await press(page, 'Got It');
  await expectScreen(page, 'What’s your mobile number?');
  await enter('2025550143');
  await press(page, 'Submit');
  await expectScreen(page, 'TradeIn');
});
