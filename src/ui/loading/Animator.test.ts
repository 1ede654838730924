/*
 * Counts calls of `Animated.timing` to tell when turns begin and how long each lasts.
 */
import { Animated } from 'react-native';
import { Animator } from './Animator';

test('a new rate counts from the next turn, and nothing turns once it has ended', () => {
  jest.useFakeTimers();
  const timing = jest.spyOn(Animated, 'timing');
  const turns = () => timing.mock.calls.map(([, { duration }]) => duration);
  const finishTurn = () => jest.advanceTimersToNextTimer();
  const animator = new Animator();

  animator.start(1000);
  // A turn is already running, so this only stores the rate for the next one.
  animator.start(500);
  expect(turns()).toEqual([1000]);
  finishTurn();
  expect(turns()).toEqual([1000, 500]);

  animator.stop();
  // Without a duration, a turn takes 100 milliseconds.
  animator.start();
  finishTurn();
  expect(turns()).toEqual([1000, 500, 100]);

  animator.stop();
  finishTurn();
  expect(turns()).toHaveLength(3);

  animator.start(1000);
  // Stops the running turn, and its completion callback finds no duration to continue with.
  animator.end();
  jest.runAllTimers();
  expect(turns()).toHaveLength(4);
  jest.useRealTimers();
});
