/*
 * Exercises the security tools against simulated threats, networks and permissions. Each test
 * opens its tool through `openTool`, and the Android ones then use `drive` to set up what the tool
 * should find. Where a permission is granted on a settings page, `grantInSettings` ticks it and
 * returns to the app.
 */
import type { Page } from '@playwright/test';
import { answer, drive, expectScreen, press, test } from '../journey';
import { openRegistered } from '../registered';

/**
 * The tab may be called Extras or Tools. `first()` is needed because more than one button can
 * match the tool's pattern, and a click on several matches would be an error.
 */
async function openTool(page: Page, os: 'android' | 'ios', tool: RegExp) {
  await openRegistered(page, { os });
  await page.getByRole('tab', { name: /Extras|Tools/ }).click();
  await page.getByRole('button', { name: tool }).first().click();
}

/**
 * The settings page must already be open. The button back is matched by the start of its name,
 * whatever comes after it.
 */
async function grantInSettings(page: Page, permission: string) {
  await page.getByRole('checkbox', { name: permission }).check();
  await press(page, /^Back to /);
}

test('a scan finds malware, which is removed or ignored', async ({ page }) => {
  await openTool(page, 'android', /Antivirus/);
  await expectScreen(page, 'Scan Your Device');
  // Both threats are planted before the scan starts, so that it can find them.
  await drive(page, "malwareSdk.installThreat('Free Flashlight')");
  await drive(page, "malwareSdk.downloadThreat('invoice.apk', 'Risk')");
  await press(page, 'Scan Device');
  await expectScreen(page, 'All File Access');
  await press(page, 'Allow');
  await grantInSettings(page, 'All files access');
  // Two planted threats and three shields that are turned off make five. The steps below deal with
  // them one by one.
  await expectScreen(page, '5 Issues Detected');

  await press(page, 'View Issues');
  await expectScreen(page, 'Unused Protection Features');
  await press(page, 'Uninstall Free Flashlight');
  await answer(page, 'OK');
  await press(page, 'Ignore invoice APK');
  await press(page, 'Turn On App Install Shield');
  await press(page, 'Turn On File Shield');
  // This shield takes more than a press: a consent, and then a permission that is granted outside
  // the app.
  await press(page, 'Turn On Web Shield');
  await expectScreen(page, 'Prominent Disclosure and Consent');
  await press(page, 'Agree');
  await expectScreen(page, 'Tap on Accessibility');
  // The settings are reached from the home screen this time, so the app has to be left first.
  await drive(page, 'leaveApp()');
  await page.getByRole('dialog', { name: 'Home screen' }).getByRole('button', { name: 'Settings' }).click();
  await grantInSettings(page, 'Accessibility service');
  // Reached once both threats and all three shields have been dealt with.
  await expectScreen(page, 'No other issues found');
});

test('an unsafe network is explained and trusted', async ({ page }) => {
  await openTool(page, 'android', /Wi.Fi Security/);
  await expectScreen(page, 'Location Permission');
  // The network is joined with two dangers, which gives the count of 2 expected below.
  await drive(page, "wifiSecurity.join('Harbour Cafe', ['UNSECURED_WIFI', 'SslStrip'])");
  await press(page, 'No thanks');
  await answer(page, 'While using the app');
  await expectScreen(page, '2 Network issues');
  await press(page, /^SSL strip/);
  await expectScreen(page, 'Common types of cyber attacks');
  // Back from the explanation leads to a new scan, and the network is trusted from there.
  await drive(page, 'pressBack()');
  await expectScreen(page, 'Scanning Wi-Fi network...');
  await press(page, 'Trust This Network');
  await answer(page, 'Confirm');
  await press(page, 'View Trusted Network List');
  await expectScreen(page, '1 Trusted Network');
});

test('an iPhone connects safe browsing', async ({ page }) => {
  await openTool(page, 'ios', /Safe Browsing/);
  await expectScreen(page, 'Safe Browsing will NOT:');
  await press(page, "Let's Go");
  await press(page, 'Connect');
  // The anchors demand the bare word. Its appearance in place of Connect shows that the connection
  // is up.
  await expectScreen(page, /^Disconnect$/);
});
