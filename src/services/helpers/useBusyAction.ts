import { useRef, useState } from 'react';

/** For a button whose work takes time: calls are ignored until it has ended. Its failure goes to `onFailure`. */
export function useBusyAction<Input extends unknown[] = []>(
  work: (...input: Input) => Promise<unknown>,
  onFailure: (error: unknown) => void,
): [start: (...input: Input) => void, isBusy: boolean] {
  const [isBusy, setIsBusy] = useState(false);
  // A second press can come before the next drawing.
  const isRunning = useRef(false);
  function mark(running: boolean): void {
    isRunning.current = running;
    setIsBusy(running);
  }
  function start(...input: Input): void {
    if (isRunning.current) return;
    mark(true);
    work(...input)
      .catch(onFailure)
      .finally(() => mark(false));
  }
  return [start, isBusy];
}
