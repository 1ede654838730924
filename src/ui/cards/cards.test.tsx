/*
 * Checks which part takes a press on a card, on a toggle row and with the phone's back button. The
 * first two tests use mock callbacks that change nothing, so what is shown depends only on the
 * props. `DeviceList` holds real state, so a dismissal can be followed to its end.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { FloatingActionButtonContainer } from '../buttons/FloatingActionButtonContainer';
import { TextButton } from '../buttons/TextButton';
import { ThemeProvider } from '../theme/ThemeProvider';
import { Card } from './Card';
import { ToggleItem } from './ToggleItem';

beforeEach(() => phone.reset());

test('what lies over a card is pressed without the card, which is a button only when it can be pressed', async () => {
  const onPress = jest.fn();
  const onRemove = jest.fn();
  // `open` may be left out, so one card can be drawn with a handler and then again without.
  const card = (open?: () => void) => (
    <Card onPress={open} accessibilityLabel="Plan" overlay={<TextButton text="Remove" onPress={onRemove} />}>
      <Text>Your plan</Text>
    </Card>
  );
  await render(card(onPress));
  await userEvent.press(screen.getByRole('button', { name: 'Remove' }));
  // Both counts are compared at once: the press reached the overlay's button and didn't go on to
  // the card.
  expect([onRemove.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
  await userEvent.press(screen.getByRole('button', { name: 'Plan' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  await screen.rerender(card());
  expect(screen.queryByRole('button', { name: 'Plan' })).toBeNull();
});

test('a toggle row, pressed on its box or beside it, asks for the other value and shows what it is given', async () => {
  const onValueChange = jest.fn();
  await render(
    <ToggleItem title="Wi-Fi only" subTitle="Saves data." isEnabled onValueChange={onValueChange} />,
  );
  const checkbox = screen.getByRole('checkbox', { name: 'Wi-Fi only' });
  await userEvent.press(checkbox);
  await userEvent.press(screen.getByText('Wi-Fi only'));
  // Both presses ask for false because `isEnabled` stays true in between. Exactly two calls also
  // show that a press on the box isn't reported a second time by the row.
  expect(onValueChange.mock.calls).toEqual([[false], [false]]);
  expect(checkbox).toBeChecked();
});

function DeviceList() {
  const [isVisible, setVisible] = useState(true);
  return (
    <ThemeProvider>
      <FloatingActionButtonContainer isVisible={isVisible} onDismiss={() => setVisible(false)}>
        <Text>Add Device</Text>
      </FloatingActionButtonContainer>
    </ThemeProvider>
  );
}

test('the back button puts a floating action away, then belongs to the screen again', async () => {
  // With fake timers the test can stop in the middle of the dismissal, and it runs the remaining
  // 250 ms itself.
  jest.useFakeTimers();
  await render(<DeviceList />);
  // True means that the press was handled here. `act` applies the state change first, so the next
  // press already finds the action dismissed and gets false.
  expect(await act(async () => phone.pressBack())).toBe(true);
  expect(phone.pressBack()).toBe(false);
  await act(async () => jest.advanceTimersByTime(250));
  expect(screen.queryByText('Add Device')).toBeNull();
  jest.useRealTimers();
});
