/*
 * Checks when a group of parts becomes visible, with fake timers driving both its time limit and
 * its animation frames. Parts are mounted even while held back, so a query finds them and only
 * their visibility tells the difference.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Together, useHold } from './Together';

function Part({ name, isWaiting }: { name: string; isWaiting: boolean }) {
  // Called before the part decides what to draw, so that a waiting part still holds the group.
  useHold(isWaiting);
  return isWaiting ? null : <Text>{name}</Text>;
}

/**
 * The names passed are the parts that still wait.
 */
const parts = (...waiting: string[]) => (
  <Together>
    {['alerts', 'claims', 'guides'].map((name) => (
      <Part key={name} name={name} isWaiting={waiting.includes(name)} />
    ))}
  </Together>
);
/**
 * Wrapped in `act` so that state set by timers is rendered before the next check.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what is there first waits for the rest, and then stays while a part loads anew', async () => {
  const { rerender } = await render(parts('alerts'));
  await pass(500);
  expect(screen.getByText('guides')).not.toBeVisible();
  await rerender(parts());
  // Covers the two frames between the last release and showing.
  await pass(100);
  expect(screen.getByText('alerts')).toBeVisible();
  await rerender(parts('alerts'));
  await pass(100);
  expect(screen.getByText('guides')).toBeVisible();
});

test('a late part keeps the others back for two seconds only, and shows when it comes', async () => {
  const { rerender } = await render(parts('alerts'));
  // The limit runs out although one hold remains.
  await pass(2000);
  expect(screen.getByText('guides')).toBeVisible();
  await rerender(parts());
  expect(screen.getByText('alerts')).toBeVisible();
});

test('late parts still come in one go with what has loaded for longer than that', async () => {
  const whole = (isLoading: boolean, ...waiting: string[]) => (
    <Together isLoading={isLoading}>{parts(...waiting).props.children}</Together>
  );
  const { rerender } = await render(whole(true));
  // Loading outlasts the two seconds, but the limit only starts counting once it ends.
  await pass(3000);
  expect(screen.getByText('guides')).not.toBeVisible();
  await rerender(whole(false, 'alerts'));
  await pass(500);
  expect(screen.getByText('guides')).not.toBeVisible();
  await rerender(whole(false));
  await pass(100);
  expect(screen.getByText('guides')).toBeVisible();
});
