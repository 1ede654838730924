/*
 * Covers two ways in which a lazy screen could stay stuck: a failed fetch, and a script that
 * arrives after the first drawing but before the effects have run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Activity } from 'react';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

const Greeting = ({ name }: { name: string }) => <Text>Hello {name}</Text>;

test('a screen whose script could not be fetched can be loaded again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The first call rejects; later calls fall through to the implementation that resolves.
  const load = jest.fn(async () => ({ Greeting })).mockRejectedValueOnce(new Error('Offline'));
  const Screen = lazyScreen(load, 'Greeting');

  await render(<Screen name="Ada" />);
  expect(screen.queryByText('Hello Ada')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  screen.getByText('Hello Ada');
  expect(load).toHaveBeenCalledTimes(2);
});

test('a screen whose script comes between its drawing and its effects stops waiting', async () => {
  const Lazy = lazyScreen(async () => ({ Greeting }), 'Greeting');
  // Both renders share this one element, so showing it brings no new props. `Lazy` is drawn again
  // only because its effect sets state.
  const page = <Lazy name="Ada" />;
  // What is hidden is drawn, but runs its effects only when it shows.
  const { rerender } = await render(<Activity mode="hidden">{page}</Activity>);
  await Lazy.preload?.();
  await rerender(<Activity mode="visible">{page}</Activity>);
  expect(await screen.findByText('Hello Ada')).toBeOnTheScreen();
});
