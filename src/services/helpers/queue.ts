export type InTurn = <Result>(work: () => Promise<Result>) => Promise<Result>;

/**
 * A line of work that is done in the order of the calls; a failure reaches its own caller only. Without earlier
 * work it begins at once, so that a reader finds it done.
 */
export function makeQueue(): InTurn {
  let lastWork: Promise<unknown> | undefined;
  return (work) => {
    const result = lastWork ? lastWork.then(work, work) : work();
    const forget = () => {
      if (lastWork === result) lastWork = undefined;
    };
    lastWork = result;
    result.then(forget, forget);
    return result;
  };
}
