/*
 * Files a claim on a page inside a frame, while the app around it guards the way out. The first
 * journey tries to leave half-way and stays; the second goes on from the sent claim to the survey,
 * which the frame's button opens in the app itself. Both end at the home question.
 */
import { answer, backButton, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';
import { openRegistered } from '../registered';

test('a claim is filed on its page, which is not left by mistake', async ({ page }) => {
  await registerPhone(page);
  await press(page, 'File a Claim');
  await expectScreen(page, "We've got you covered");
  await press(page, 'Get Started');
  const claims = page.frameLocator('iframe');
  await claims.getByLabel('Cracked screen').check();
  await expectScreen(page, 'File a Claim');

  const back = backButton(page);
  await back.click();
  await expectScreen(page, 'Are you sure you want to quit?');
  await answer(page, 'Cancel');
  // The tick shows that the frame was kept: a claim page loaded afresh would have lost it.
  await expect(claims.getByLabel('Cracked screen')).toBeChecked();
  await claims.getByLabel('When did it happen?').fill('2026-04-12');
  await claims.getByRole('button', { name: 'Submit claim' }).click();
  await expect(claims.getByText('We have your claim')).toBeVisible();
  await claims.getByRole('button', { name: 'Done' }).click();
  await expectScreen(page, 'How can we help you?');
});

test('a claim goes from the dashboard through the whole survey', async ({ page }) => {
  await openRegistered(page, { os: 'ios' });
  await press(page, 'File a Claim');
  await press(page, 'Get Started');
  const claims = page.frameLocator('iframe');
  await claims.getByLabel('Water damage').check();
  await claims.getByLabel('When did it happen?').fill('2026-04-12');
  await claims.getByRole('button', { name: 'Submit claim' }).click();
  await claims.getByRole('button', { name: 'How did it go?' }).click();

  await expectScreen(page, /how likely are you to recommend/);
  for (const name of ['10 - Very Likely', '5 - Very Easy', '2 - As Expected']) {
    const choice = page.getByRole('radio', { name });
    // The position is taken before the choice, because whatever appears on choosing could push the
    // answers up or down.
    const before = await choice.boundingBox();
    await choice.check();
    // A ratio of 1 asks for the whole button, so Next can be pressed without scrolling.
    await expect(page.getByRole('button', { name: 'Next' })).toBeInViewport({ ratio: 1 });
    // A second tap must land on the same answer.
    expect((await choice.boundingBox())?.y).toBe(before?.y);
    await press(page, 'Next');
  }
  await expectScreen(page, /any additional feedback/);
  const feedback = page.getByRole('textbox', { name: /^Feedback/ });
  // 299 characters leave room for one. Enter must only take the focus away: a line break would
  // fill that place and fail the pattern. Of "yz" the y then fits and the z is dropped, which
  // makes 300.
  await feedback.fill('x'.repeat(299));
  await feedback.press('Enter');
  await expect(feedback).not.toBeFocused();
  await feedback.pressSequentially('yz');
  await expect(feedback).toHaveValue(/^[xy]{300}$/);
  await press(page, 'Submit');
  await answer(page, 'Not Now');
  await expectScreen(page, 'Thank you for your feedback!');
  await press(page, 'Done');
  await expectScreen(page, 'How can we help you?');
});
