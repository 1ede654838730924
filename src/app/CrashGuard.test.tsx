/*
 * Checks that CrashGuard reports an error thrown while drawing and draws its children again on Try
 * Again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { CrashGuard } from './CrashGuard';

/**
 * Read on each render, so changing it mends the screen for the next one.
 */
let isBroken = true;

function Screen() {
  if (isBroken) throw new Error('No claim');
  return <Text>Dashboard</Text>;
}

test('a screen that can’t be drawn is reported, and leaves a way back', async () => {
  // React logs caught errors too; this keeps them out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  await render(<Screen />, { wrapper: CrashGuard });
  expect(phone.received.crashes).toMatchObject([{ message: 'No claim' }]);
  isBroken = false;
  await fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  expect(screen.getByText('Dashboard')).toBeVisible();
});
