const real = { setTimeout, setInterval, clearTimeout };
const started = new Set<ReturnType<typeof setTimeout>>();
let isOver = false;

/** The app's timers, such as a request's time limit, would outlive their file and keep Jest's worker from ending. */
export function watchTimers(): void {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = (...input: Parameters<typeof setTimeout>) => {
      const timer = (real[name] as typeof setTimeout)(...input);
      started.add(timer);
      if (isOver) (timer as unknown as NodeJS.Timeout).unref();
      return timer;
    };
    Object.assign(globalThis, { [name]: start });
  }
}

export function stopTimers(): void {
  isOver = true;
  for (const timer of started) real.clearTimeout(timer);
}

/** Lets run what is due now, on the real clock and on a fake one. */
export async function nextTurn(): Promise<void> {
  if ('clock' in setTimeout) await jest.advanceTimersByTimeAsync(1);
  await new Promise<void>((resolve) => real.setTimeout(resolve, 1));
}
