import type { Locator, Page } from '@playwright/test';
import { expect, openApp } from './journey.ts';

interface Customer {
  tenant?: string;
  os?: 'android' | 'ios';
  /** The partner's key, where the tenant lets the user choose; else the first one. */
  carrier?: string;
  /** Where the tenant or the partner asks for one: Hana's, unless another seeded account is named. */
  account?: string;
  phoneNumber?: string;
  /** Build switches to turn on. */
  switches?: string;
}

/** What leads on, on whichever screen of a first run; the first that is there is pressed. */
const buttons = [
  'I Have an Account',
  'I Have An Account',
  /Get Started/,
  'Agree & Continue',
  'Not Now',
  'Submit',
  'Next',
  'Continue',
];

/**
 * Takes a new phone through the first run of any tenant, in English, to the first screen of a registered user:
 * `await openRegistered(page, { tenant: 'home', os: 'ios' })`. What the system asks on the way is allowed.
 */
export async function openRegistered(page: Page, customer: Customer = {}): Promise<void> {
  const { tenant = 'qb3', os = 'android', carrier, switches } = customer;
  await openApp(page, { tenant, os, ...(switches && { switches }) });
  const storage = `phone/${os}/${tenant}/`;
  const dialog = page.locator('dialog.phone').or(page.getByRole('alertdialog'));
  const partner = carrier ?? (tenant === 'qb3' ? 'Arvolt' : undefined);
  const choices = [
    dialog.getByRole('button', { name: /^(Allow|Continue|None of the above)$/ }),
    page.getByTestId(partner ? `carrier-card-${partner.toLowerCase()}` : /^carrier-card-/),
    page.getByTestId('not-now-button'),
    page.getByRole('checkbox', { checked: false }),
  ];

  await expect(async () => {
    if (await pressFirst(choices.slice(0, 1))) throw new Error('A dialog was answered.');
    if (await isThrough(page, storage)) {
      if (os === 'ios' || (await hasAnsweredForNotices(page, storage))) return;
      throw new Error('Android has not asked for notifications yet.');
    }
    await fillInForm(page, customer);
    // The home screen may have come in the meantime, with a "Continue" of its own.
    await pressFirst(
      [
        ...choices,
        ...buttons.map((name) => page.getByRole('button', { name, exact: true, disabled: false })),
      ],
      () => isThrough(page, storage),
    );
    throw new Error(`The first run stands at: ${await page.locator('body').innerText()}`);
  }).toPass({ intervals: [150], timeout: 100_000 });
}

/** The screen may be on its way out; the next round looks anew. */
const briefly = { timeout: 1000 };

async function pressFirst(choices: Locator[], isTooLate = async () => false): Promise<boolean> {
  for (const choice of choices) {
    const first = choice.filter({ visible: true }).first();
    if ((await first.count()) === 0) continue;
    const element = await first.elementHandle(briefly);
    if (await isTooLate()) return false;
    await element?.click(briefly);
    return true;
  }
  return false;
}

async function fillInForm(page: Page, { tenant, account = 'hana@example.com', phoneNumber }: Customer) {
  // Celvani takes only Spanish numbers, which have nine digits.
  const start = tenant === 'celvani' ? '61255' : '202555';
  const hasAccount = (await page.getByRole('textbox', { name: /^Password/ }).count()) > 0;
  const fields: [Locator, string][] = [
    [page.getByRole('textbox', { name: /^Email/ }), account],
    [page.getByRole('textbox', { name: /^Password/ }), 'Rainy-Day7!'],
    [
      page.getByRole('textbox', { name: /(Phone|Mobile) Number/ }),
      phoneNumber ?? start + (hasAccount ? '0105' : '0143'),
    ],
    [page.getByRole('textbox', { name: /^Vistrel Number/ }), '011122273280'],
    [page.getByRole('textbox', { name: /^Invoice Number/ }), '5554443'],
    [page.getByTestId('code-input'), '123456'],
  ];
  for (const [boxes, text] of fields) {
    for (const box of await boxes.all()) {
      if ((await box.inputValue(briefly)) === '') await box.fill(text, briefly);
    }
  }
}

/** The phone is registered, and the first run has left the screen. */
async function isThrough(page: Page, storage: string): Promise<boolean> {
  const isRegistered = await page.evaluate<boolean>(
    `Object.keys(localStorage).some((key) => key.startsWith('${storage}') && key.endsWith('/APP_INSTALL_ID'))`,
  );
  const ofFirstRun = page
    .locator('[data-testid^="form-field-"], [data-testid="code-input"], [data-testid="vistrel-number"]')
    .or(page.getByText('Activate', { exact: true }));
  return isRegistered && (await ofFirstRun.count()) === 0;
}

/** Android asks a moment after the registration, over whichever screen is there by then. */
const hasAnsweredForNotices = (page: Page, storage: string) =>
  page.evaluate<boolean>(
    `Object.entries(localStorage).some(([key, value]) =>
      key.startsWith('${storage}') && key.endsWith('phone.permissions') && JSON.parse(value).status?.notifications)`,
  );
