import type { Page } from '@playwright/test';
import { answer, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';

test('a home customer reads the contract in the portal, signed in already', async ({ page, baseURL }) => {
  await openApp(page, { tenant: 'home' });
  await press(page, 'trelmoor');
  await press(page, 'I Have an Account');
  await agree(page);
  await fillIn(page, {
    Email: 'hana@example.com',
    Password: 'Rainy-Day7!',
    'Phone Number': '2025550105',
  });
  await press(page, 'Continue');
  await answer(page, 'Allow');

  await openFromDashboard(page, 'QBHPortal', { uri: `${baseURL}/backend/pages/portal/account` });
  const portal = page.frameLocator('iframe:visible');
  await expect(portal.getByText('Hana Okafor')).toBeVisible();
  await expectScreen(page, /portal\/account/);
  await portal.getByRole('button', { name: 'Open my contract' }).click();
  await expect(page.getByTestId('contract')).toBeVisible();
  await page.getByRole('link', { name: 'Go back' }).click();
  await expect(portal.getByText('Hana Okafor')).toBeVisible();
});

/** Stands in for the plan cards of the home dashboard, which isn't built yet: hands their route to its navigation. */
async function openFromDashboard(page: Page, route: string, params: object): Promise<void> {
  await expect(page.getByRole('heading', { name: 'Dashboard' })).toBeVisible();
  await page.evaluate(
    ([name, given]) => {
      interface Fiber {
        child: Fiber | null;
        sibling: Fiber | null;
        memoizedProps: {
          navigation?: { navigate(name: unknown, params: unknown): void };
          route?: { name: string };
        } | null;
      }
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const waiting = Object.keys(root).flatMap((key) =>
        key.startsWith('__reactContainer') ? root[key] : [],
      );
      for (let fiber = waiting.pop(); fiber; fiber = waiting.pop()) {
        const { navigation, route } = fiber.memoizedProps ?? {};
        if (navigation && route?.name === 'Dashboard') return navigation.navigate(name, given);
        waiting.push(...[fiber.sibling, fiber.child].filter((next) => next !== null));
      }
      throw new Error('The dashboard is not there.');
    },
    [route, params],
  );
}
