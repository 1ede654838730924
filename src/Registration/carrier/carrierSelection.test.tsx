/*
 * Runs the carrier selection within the whole app and checks the stored carrier rather than the
 * state of the screen. The tests cover which carriers are offered, when a choice is dropped, and
 * when it is kept.
 */
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { signInOkta } from '@/services/account/signInOkta';
import { analytics } from '@/services/analytics/analytics';
import { getCarrierId } from '@/services/carrier';
import { currentRoute, goBack, openApp, press, screen, settled, startApp } from '@/testing/app';

const { carriers } = whiteLabelConfiguration;

test('offers the partners that aren’t hidden', async () => {
  // Without an argument visible is undefined, which has to count as shown.
  const partner = (visible?: boolean): CarrierConfiguration => ({ ...carriers.default, visible });
  jest.replaceProperty(whiteLabelConfiguration, 'carriers', {
    default: partner(),
    Sky_Tel: partner(),
    shown: partner(true),
    hidden: partner(false),
  });
  await openApp({ navigator: 'preRegistration' });
  // Checks the order too, and that neither 'default' nor the hidden carrier has a card.
  expect(screen.getAllByTestId(/^carrier-card-/).map(({ props }) => props.testID)).toEqual([
    'carrier-card-sky_tel',
    'carrier-card-shown',
  ]);
  expect(screen.getByLabelText('Sky Tel')).toBeOnTheScreen();
});

test('a choice counts until the user comes back to choose anew', async () => {
  const events = jest.spyOn(analytics, 'trackEvent');
  await openApp({ navigator: 'preRegistration' });
  await press('Arvolt');
  expect(currentRoute()).toEqual({ name: 'WelcomeScreen', params: { carrier: carriers.Arvolt } });
  expect(await getCarrierId()).toBe('Arvolt');
  expect(events).toHaveBeenCalledWith({ name: 'Carrier selected', extras: { Which: 'Arvolt' } });

  await goBack();
  // The screen doesn't wait for its write of 'default', so the test lets that finish before
  // reading.
  await settled();
  expect(await getCarrierId()).toBe('default');
});

test('after a failed sign-in the user chooses anew, too', async () => {
  await startApp();
  await openApp({ navigator: 'preRegistration' });
  await press('Arvolt');
  // The failed sign-in alone leaves the choice in place; only going back to the selection resets
  // it.
  await settled(async () => void (await signInOkta('cora@example.com', 'Wrong-Day7!', '2025550143')));
  expect(await getCarrierId()).toBe('Arvolt');
  await goBack();
  await settled();
  expect(await getCarrierId()).toBe('default');
});

test('a registered phone keeps its partner', async () => {
  // With a registered install the focus of the screen must not write 'default' over the carrier.
  await startApp({ registered: true, carrier: 'Arvolt' });
  await openApp({ navigator: 'preRegistration' });
  expect(await getCarrierId()).toBe('Arvolt');
});
