/*
 * Sends focus changes and the manual controls through one signal, so listeners cannot tell them
 * apart.
 */
import { signal } from '../phone/signal';
import { followFocus } from './simulatedFocus';

const change = signal<boolean>();

followFocus(change.emit);

export const onKeyboardChange = change.listen;

export const controls = {
  show: () => change.emit(true),
  hide: () => change.emit(false),
};
