/*
 * Reads and rates self-help content: articles behind a filter, a guide found by search, and a
 * how-to found by topic. The content is shown in embedded pages that can lie on top of one
 * another, so `shownPage` and `goBack` both work on the last visible match. Two of the tests also
 * check that the feedback was accepted by the backend.
 */
import type { Page } from '@playwright/test';
import { answer, expect, expectScreen, press, test } from '../journey';
import { openRegistered } from '../registered';

/**
 * Frames can be stacked, and the last visible one in the document is taken as the one on top. It
 * is worked out anew at each use, so the same call can mean a guide now and a how-to later.
 */
const shownPage = (page: Page) => page.locator('iframe').filter({ visible: true }).last().contentFrame();
/**
 * Matches labels that end in "back", in any case. Screens underneath may keep their own button,
 * hence the last visible one.
 */
const goBack = (page: Page) => page.getByLabel(/back$/i).filter({ visible: true }).last().click();

async function openDeviceTab(page: Page, os: 'android' | 'ios') {
  await openRegistered(page, { os });
  // The system may ask about notices only now.
  await page.addLocatorHandler(page.getByRole('alertdialog'), () => answer(page, 'Allow'));
  // The handler above has to be registered before this click, as Playwright runs it when the
  // dialog gets in the way of an action.
  await page.getByRole('tab', { name: /My Device/ }).click();
}

test('a reader filters the articles, opens one and says what is wrong with it', async ({ page }) => {
  await openDeviceTab(page, 'android');
  await press(page, /^Lifestyle Content/);
  await press(page, 'Got It');
  await expectScreen(page, 'Latest Trends');

  await press(page, /^Filter by Category/);
  await page.getByRole('checkbox', { name: 'Travel' }).click();
  await expectScreen(page, 'Filters');
  await press(page, 'Apply');
  // The title can occur more than once on the screen, and the last one is opened.
  await page.getByRole('button', { name: 'Get your phone ready for a trip' }).last().click();
  await expect(page.getByText(/^Redirecting to/).first()).toBeVisible();
  // The notice about redirecting is only a stage on the way. The article counts as open once a
  // heading inside the frame is visible.
  await expect(shownPage(page).getByRole('heading', { level: 2 }).first()).toBeVisible();
  await goBack(page);

  await page.getByRole('button', { name: 'Thumbs down' }).last().click();
  await page.getByRole('checkbox', { name: 'Content is out-of-date' }).click();
  await expectScreen(page, 'What did you not like?');
  await press(page, 'Submit');
  // The feedback is expected to go out with Dismiss and not with Submit, so the wait starts
  // between the two. The request is recognised by the value for the box ticked above.
  const sent = page.waitForResponse((response) => /"OUTDATED"/.test(response.request().postData() ?? ''));
  await page.getByRole('dialog').getByRole('button', { name: 'Dismiss' }).click();
  // A response can arrive and still carry `errors`, so its arrival alone does not count as
  // success.
  expect(await (await sent).json()).not.toHaveProperty('errors');
  await expect(page.getByText('All Articles')).toBeVisible();
});

test('a search leads to a guide, which opens a how-to over itself and asks at its end', async ({ page }) => {
  await openDeviceTab(page, 'ios');
  await page.getByRole('search').click();
  // Kept for the end of the test, where the same field is emptied.
  const field = page.getByRole('textbox', { name: 'Search', exact: true });
  await field.fill('battery');
  await field.press('Enter');
  await expectScreen(page, "Didn't find what you're looking for?");

  await press(page, /^The battery drains quickly/);
  // The link is in the guide, but on the next line `shownPage` already means the how-to that has
  // opened over it.
  await shownPage(page).getByRole('link', { name: 'Make the battery last all day' }).click();
  await expect(shownPage(page).getByRole('heading', { name: 'Make the battery last all day' })).toBeVisible();
  await press(page, 'Close');
  // One frame left means that the how-to is gone and the guide is still there.
  await expect(page.locator('iframe')).toHaveCount(1);

  // The wheel scrolls whatever is under the pointer. Hovering over text in the guide makes sure
  // that the guide moves and not the app around it.
  await shownPage(page).getByText('Still stuck?').hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByText('Was this helpful?')).toBeVisible({ timeout: 3000 });
  await press(page, 'Yes');
  await expectScreen(page, 'Your feedback is appreciated!');

  await goBack(page);
  // An empty field brings back the recent activity, which must now list the guide that was opened.
  await field.fill('');
  await expectScreen(page, 'Recent Activity');
  await expect(page.getByRole('button', { name: 'The battery drains quickly' })).toBeVisible();
});

test('a home customer finds a how-to by its topic, and asks for what is missing', async ({ page }) => {
  await openRegistered(page, { tenant: 'qrvHome', os: 'ios' });
  await page.getByRole('tab', { name: /My Devices/ }).click();
  await press(page, /^Living Room TV/);
  await press(page, /^How-To Guides/);
  await press(page, /^Display & Visuals/);
  await press(page, 'Get a natural picture');
  await expect(shownPage(page).getByRole('heading', { name: 'Get a natural picture' })).toBeVisible();
  await goBack(page);

  await press(page, 'Let Us Know');
  await page.getByRole('checkbox', { name: 'How-To Guides' }).click();
  // The text has 20 characters, which is above the minimum of 10 that the form names.
  await page.getByPlaceholder('Let us know here').fill('Turning on subtitles');
  await expectScreen(page, 'Minimum of 10 characters');
  await press(page, 'Submit');
  // As with the articles, the wait begins after Submit and before Dismiss, which sends the
  // request.
  const sent = page.waitForResponse((response) => /"HOW_TO"/.test(response.request().postData() ?? ''));
  await page.getByRole('dialog').getByRole('button', { name: 'Dismiss' }).click();
  expect(await (await sent).json()).not.toHaveProperty('errors');
  // The customer is back on the list of the topic from which the request was made.
  await expect(page.getByRole('button', { name: 'Get a natural picture' })).toBeVisible();
});
