// @tenant home
import { phone } from '@/platform/phone/phone';
import { draw, press, screen } from '@/testing/app';
import { Share } from './Share';

/**
 * A pattern, because the button's name may hold more than the title.
 */
const row = /Share Access/;
/**
 * The phone number picks the case: the ones below stand for no shares left, no right to invite and
 * an invitation that fails.
 */
const drawFor = (phoneNumber: string) => draw(<Share />, { account: 'hana@example.com', phoneNumber });

test('the same invitation can be shared twice', async () => {
  await drawFor('2025550105');
  await press(row);
  await press(row);
  // Two equal entries show that the row can still be pressed after the first share.
  expect(phone.received.shared).toEqual(
    Array(2).fill({ message: expect.stringContaining('articles/household') }),
  );
});

test.each([
  ['2025550116', '0 shares remaining'],
  ['2025550117', 'Only available to Primary Account Users'],
])('%s can’t invite: %s', async (phoneNumber, status) => {
  await drawFor(phoneNumber);
  expect(screen.getByText(status)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: row })).toBeDisabled();
});

test('a failed invitation opens an alert and no sheet', async () => {
  await drawFor('2025550118');
  await press(row);
  expect(phone.showing).toMatchObject({ title: 'A Network Error Occurred' });
  // The failure must end before the sheet, not open it without a message.
  expect(phone.received.shared).toEqual([]);
});
