/*
 * Checks date formatting, the claim detail screen and the dashboard card against one sample claim,
 * of which each test changes only the fields it is about. The screen is rendered on its own,
 * without a navigator.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { HomeClaim } from '@/config/routes/plan';
import { phone } from '@/platform/phone/phone';
import { sleep } from '@/services/helpers/sleep';
import { DefaultTheme } from '@/ui/theme/themes';
import { mapClaimToProps } from '../claimCard';
import { formatDate } from './claimViewProps';
import { HomeClaimDetailScreen } from './HomeClaimDetailScreen';

/**
 * Noon UTC as the last update keeps the local day at 3/5/2024 in time zones less than twelve hours
 * from UTC.
 */
const claim: HomeClaim = {
  incidentId: '123',
  status: 'submitted',
  statusMessage: 'Repaired and returned.',
  lastUpdate: '2024-03-05T12:00:00.000Z',
  appointmentDate: '2024-03-09',
  appointmentTimeslot: '10 AM to 12 PM',
  serviceProvider: { address: '48 Mill Street', phoneNumber: '+12025550170' },
};

/**
 * The screen reads nothing but route.params.claim, so the cast covers the navigation props that
 * aren't given.
 */
const open = (changes: Partial<HomeClaim> = {}) => {
  const route = { params: { claim: { ...claim, ...changes } } };
  return render(<HomeClaimDetailScreen {...({ route } as Parameters<typeof HomeClaimDetailScreen>[0])} />);
};

beforeEach(() => phone.reset());

// A day that doesn't exist, such as 30 February, has to fail like plain text does, not roll over
// into March.
test.each([
  ['2024-03-05', '3/5/2024'],
  ['2024-12-31T12:30:00Z', '12/31/2024'],
  ['2024-02-30', undefined],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('the date %j reads %s', (text, expected) => {
  expect(formatDate(text)).toBe(expected);
});

test('a claim in progress shows all that is known of it', async () => {
  await open();
  for (const text of [
    'Your claim is in progress',
    'Your request has been received and is being processed.',
    '3/5/2024',
    '123',
    '3/9/2024 10 AM to 12 PM',
    '48 Mill Street',
  ])
    expect(screen.getByText(text)).toBeVisible();
  // The claim's own message is held back until the claim is closed.
  expect(screen.queryByText('Repaired and returned.')).toBeNull();

  await fireEvent.press(screen.getByText('Service Provider Phone'));
  // The link opens asynchronously, so the press alone doesn't guarantee that it has been recorded.
  await sleep(50);
  expect(phone.received.opened).toEqual(['tel:+12025550170']);
});

// The upper-case status shows that case is ignored. The appointment date is still known here, but
// without a timeslot its row goes as well, and '000' yields no phone row because it isn't accepted
// as a number.
test('what isn’t known has no row', async () => {
  await open({
    status: 'CLOSED',
    lastUpdate: null,
    appointmentTimeslot: null,
    serviceProvider: { phoneNumber: '000' },
  });
  expect(screen.getByText('Your claim is closed')).toBeVisible();
  expect(screen.getByText('Repaired and returned.')).toBeVisible();
  for (const title of ['Last update date', 'Appointment slot', 'Service Provider', 'Service Provider Phone'])
    expect(screen.queryByText(title)).toBeNull();
});

// 'open' has no branch of its own: it stands for any status other than closed.
test.each([
  ['Closed', 'Your claim is closed.'],
  ['open', 'Your request has been received and is being processed.'],
])('the card of a claim that is %s', (status, title) => {
  const onPress = jest.fn();
  const card = mapClaimToProps({ ...claim, status }, DefaultTheme, onPress);
  expect(card).toMatchObject({ surtitle: 'CLAIM #123', title });
  card.onPress();
  expect(onPress).toHaveBeenCalledWith({ ...claim, status });
});
