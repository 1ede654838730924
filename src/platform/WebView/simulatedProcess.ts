import { signal } from '../phone/signal';

const end = signal<void>();

export const onProcessEnd = end.listen;

export const controls = {
  /** As a phone that is short of memory does with the pages of an app in the background. */
  endProcess: () => end.emit(),
};
