/*
 * Runs the side effect middleware on a real store with a counter as its state. Each effect notes
 * its name, the action and the state it was given, so one list shows order, nesting and the
 * survival of failures.
 */
import { configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import type { Effect } from '@/services/store/appState';
import { makeSideEffects } from './sideEffects';

const counting = (state = 0, { type }: UnknownAction) => (type === 'count' ? state + 1 : state);

test('effects start in order with the state after the action, and none can stop another or the dispatch', async () => {
  const started: string[] = [];
  const effect =
    (name: string, work: () => Promise<void> | void = () => undefined): Effect =>
    (_, { type }, state) => {
      started.push(`${name} ${type} ${state}`);
      return work() as Promise<void>;
    };
  const followUp: Effect = async (dispatch, { type }) => {
    if (type === 'count') dispatch({ type: 'followUp' });
  };
  const broken = () => {
    throw new Error('Broken');
  };
  const effects = [
    effect('throws', broken),
    followUp,
    effect('rejects', () => Promise.reject()),
    effect('last'),
  ];
  const store = configureStore({
    reducer: counting,
    // The cast is needed because the state here is a number and not the app's.
    middleware: () => new Tuple(makeSideEffects(effects) as never),
  });

  expect(store.dispatch({ type: 'count' })).toEqual({ type: 'count' });
  // The second effect dispatches while the first action is still being handled, so all four
  // effects see "followUp" before the last two see "count".
  expect(started).toEqual([
    'throws count 1',
    'throws followUp 1',
    'rejects followUp 1',
    'last followUp 1',
    'rejects count 1',
    'last count 1',
  ]);
});
