import type { Reducer } from '@reduxjs/toolkit';
import type { Payloads } from './payloads';

/** For each action that a slice handles: the fields that it changes, or a function that works them out. */
type Changes<State> = {
  [Type in keyof Payloads]?: Partial<State> | ((payload: Payloads[Type], state: State) => Partial<State>);
};

/** Other actions leave the very same value, so that nobody draws again for them. */
export const makeReducer =
  <State extends object>(defaultState: State, changes: NoInfer<Changes<State>>): Reducer<State> =>
  (state = defaultState, { type, payload }) => {
    const change: unknown = changes[type as keyof Payloads];
    if (!change) return state;
    return { ...state, ...(typeof change === 'function' ? change(payload, state) : change) };
  };
