import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { Together, useInPlace } from './Together';

const onPress = jest.fn();

function Part({ name, isWaiting }: { name: string; isWaiting: boolean }) {
  const text = useInPlace(isWaiting ? undefined : name);
  return text ? <Text onPress={onPress}>{text}</Text> : null;
}

const parts = (...waiting: string[]) => (
  <Together>
    {['alerts', 'claims', 'guides'].map((name) => (
      <Part key={name} name={name} isWaiting={waiting.includes(name)} />
    ))}
  </Together>
);
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  onPress.mockClear();
});
afterEach(() => jest.useRealTimers());

test('what is there first waits for the rest, and then stays while a part loads anew', async () => {
  const { rerender } = await render(parts('alerts'));
  await pass(500);
  expect(screen.getByText('guides')).not.toBeVisible();
  await rerender(parts());
  await pass(100);
  expect(screen.getByText('alerts')).toBeVisible();
  await rerender(parts('alerts'));
  await pass(100);
  expect(screen.getByText('guides')).toBeVisible();
});

test('a part that never answers keeps the others back for two seconds only', async () => {
  await render(parts('alerts'));
  await pass(2000);
  expect(screen.getByText('guides')).toBeVisible();
});

test('late parts still come in one go with what has loaded for longer than that', async () => {
  const whole = (isLoading: boolean, ...waiting: string[]) => (
    <Together isLoading={isLoading}>{parts(...waiting).props.children}</Together>
  );
  const { rerender } = await render(whole(true));
  await pass(3000);
  expect(screen.getByText('guides')).not.toBeVisible();
  await rerender(whole(false, 'alerts'));
  await pass(500);
  expect(screen.getByText('guides')).not.toBeVisible();
  await rerender(whole(false));
  await pass(100);
  expect(screen.getByText('guides')).toBeVisible();
});

test('what comes too late waits until nobody has touched the screen for a while', async () => {
  const { rerender } = await render(parts('alerts'));
  await pass(2000);
  await rerender(parts());
  await pass(1500);
  await fireEvent(screen.getByText('guides'), 'startShouldSetResponderCapture');
  await pass(1500);
  expect(screen.queryByText('alerts')).toBeNull();

  await pass(500);
  expect(screen.getByText('alerts')).toBeVisible();
  // A tap that was on its way would hit what has just moved there.
  await fireEvent.press(screen.getByText('guides'));
  expect(onPress).not.toHaveBeenCalled();
  await pass(500);
  await fireEvent.press(screen.getByText('guides'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('parts that come late one after the other don’t keep the screen from taking taps', async () => {
  const { rerender } = await render(parts('alerts', 'claims'));
  await pass(2000);
  await pass(2000);
  await rerender(parts('claims'));
  await pass(600);
  await rerender(parts());
  await fireEvent.press(screen.getByText('guides'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await pass(1500);
  expect(screen.getByText('claims')).toBeVisible();
});

test('what comes too late is there when the user comes back', async () => {
  const { rerender } = await render(parts('alerts'));
  await pass(2000);
  await act(async () => void phone.leaveApp());
  await rerender(parts());
  await act(async () => phone.returnToApp());
  expect(screen.getByText('alerts')).toBeVisible();
});
