import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { getCarrierId, setCarrierId } from '@/services/carrier';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { currentScreen, goBack, openOnboarding, startOnboarding } from '@/testing/openOnboarding';

const { settled } = startOnboarding();
const { carriers } = whiteLabelConfiguration;

beforeEach(() => phone.reset());

test('offers the partners that aren’t hidden', async () => {
  const partner = (visible?: boolean): CarrierConfiguration => ({ ...carriers.default, visible });
  const replaced = jest.replaceProperty(whiteLabelConfiguration, 'carriers', {
    default: partner(),
    Sky_Tel: partner(),
    shown: partner(true),
    hidden: partner(false),
  });
  await openOnboarding();
  expect(screen.getAllByTestId(/^carrier-card-/).map(({ props }) => props.testID)).toEqual([
    'carrier-card-sky_tel',
    'carrier-card-shown',
  ]);
  expect(screen.getByLabelText('Sky Tel')).toBeOnTheScreen();
  replaced.restore();
});

test('a choice counts until the user comes back to choose anew', async () => {
  const events = jest.spyOn(analytics, 'trackEvent');
  await openOnboarding();
  await fireEvent.press(screen.getByLabelText('Arvolt'));
  await settled();
  expect(currentScreen()).toEqual({ name: 'WelcomeScreen', params: { carrier: carriers.Arvolt } });
  expect(await getCarrierId()).toBe('Arvolt');
  expect(events).toHaveBeenCalledWith({ name: 'Carrier selected', extras: { Which: 'Arvolt' } });

  events.mockRestore();

  await goBack();
  await settled();
  expect(await getCarrierId()).toBe('default');
});

test('a registered phone keeps its partner', async () => {
  await act(() => registerNewAppInstall('2025550143', 'Arvolt'));
  await settled();
  await setCarrierId('Arvolt');
  await openOnboarding();
  await settled();
  expect(await getCarrierId()).toBe('Arvolt');
});
